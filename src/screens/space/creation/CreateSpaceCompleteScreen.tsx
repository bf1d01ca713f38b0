import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { inBackground } from '../../../api/failures';
import { BodyM, ButtonA, ButtonB, CImage, Page } from '../../../components/QuorvelDesign';
import { PageFoot } from '../../../components/shared/pages/PageFoot';
import { PartyHeadline } from '../../../components/shared/spaces/PartyHeadline';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { RouteManager } from '../../../services/navigation/RouteManager';
import type { RouteProps } from '../../../services/navigation/routes';
import { orTell } from '../../../services/overlays/tell';
import { openNewSpace, type FirstStep } from './openNewSpace';

/** The new space is there: into it, or on to those who are to join it. */
export function CreateSpaceCompleteScreen({ route: { params } }: RouteProps<'CreateSpaceCompleteScreen'>) {
  const { run, running } = useOneAtATime<FirstStep | 'space'>();
  // Whoever goes back from here finds it among the others.
  useEffect(() => inBackground(RouteManager.refreshInstitutesAndSpaces(params.instituteId, params.spaceId)), [params]);
  const way = (first?: FirstStep) => ({
    size: 'medium' as const,
    isProgress: running === (first ?? 'space'),
    onPress: () => void run(() => orTell(openNewSpace(params, first)), first ?? 'space'),
  });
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
        <ButtonA {...way()} text={t('label_text_later')} />
        <ButtonB {...way('SpaceSettingsMemberInviteScreen')} text={t('label_text_invite_email')} />
        <ButtonB {...way('SpaceSettingsInviteIntroScreen')} text={t('label_text_invite_code')} />
      </PageFoot>
    </Page>
  );
}

const styles = StyleSheet.create({
  headline: { paddingHorizontal: 16, paddingTop: 24 },
  drawing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
