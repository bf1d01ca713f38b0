import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { inBackground } from '../../../api/failures';
import { BodyM, ButtonA, ButtonB, CImage, Page } from '../../../components/QuorvelDesign';
import { PageFoot } from '../../../components/shared/pages/PageFoot';
import { PartyHeadline } from '../../../components/shared/spaces/PartyHeadline';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { RouteManager } from '../../../services/arrivals/RouteManager';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import type { RouteProps } from '../../../services/navigation/routes';
import { orTell } from '../../../services/overlays/tell';
import { openNewSpace, type FirstStep } from './openNewSpace';

/** For the button of a way on. Whoever presses another one meanwhile takes that. */
function useWay(place: RouteProps<'CreateSpaceCompleteScreen'>['route']['params'], first?: FirstStep) {
  const { run, isBusy } = useOneAtATime();
  const onPress = () => void run(() => orTell(openNewSpace(place, first)));
  return { size: 'medium', isProgress: isBusy, onPress } as const;
}

/** The new space is there: into it, or on to those who are to join it. */
export function CreateSpaceCompleteScreen({ route: { params } }: RouteProps<'CreateSpaceCompleteScreen'>) {
  // Whoever goes back from here finds it among the others.
  useEffect(() => inBackground(RouteManager.refreshInstitutesAndSpaces(params.instituteId, params.spaceId)), [params]);
  return (
    <Page>
      <View style={styles.headline}>
        <PartyHeadline>{t('headline_text_invite_member_new_space')}</PartyHeadline>
        <BodyM color="neutral-40" textAlign="center" margin={{ top: 8 }}>
          {params.spaceName}
        </BodyM>
      </View>
      <View style={styles.drawing}>
        <CImage
          src={picture('Illustrations_Large_Blank_Emoji_Grinning_With_Heart_Eyes_Color')}
          size={{ width: 120, height: 120 }}
        />
      </View>
      <PageFoot>
        <ButtonA {...useWay(params)} text={t('label_text_later')} />
        <ButtonB {...useWay(params, 'SpaceSettingsMemberInviteScreen')} text={t('label_text_invite_email')} />
        <ButtonB {...useWay(params, 'SpaceSettingsInviteIntroScreen')} text={t('label_text_invite_code')} />
      </PageFoot>
    </Page>
  );
}

const styles = StyleSheet.create({
  headline: { paddingHorizontal: 16, paddingTop: 24 },
  drawing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
