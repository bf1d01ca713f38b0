import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../api';
import { Bar, ButtonA, ButtonB, Page } from '../../components/QuorvelDesign';
import { SpaceWelcome } from '../../components/shared/spaces/SpaceWelcome';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { popToTop } from '../../services/navigation/QuorvelNavigationModule';
import { RouteManager } from '../../services/navigation/RouteManager';
import type { RouteProps } from '../../services/navigation/routes';
import { StateAtoms, store, useAtomValue } from '../../state';
import type { SpaceInvitationItem } from '../../wire/records/spaceInvitations';
import { Permission } from '../../wire/spaces';
import { confirmDecline, decline } from './invitations/confirmDecline';

const { InstitutesAtom } = StateAtoms;

async function join({ id, institute }: SpaceInvitationItem) {
  await ApiModule.Space.POST_invitation_accept(id);
  if (!store.get(InstitutesAtom.state)?.length) popToTop();
  await RouteManager.routeSpace({ spaceId: id, instituteId: institute.id, needGoBack: true, needRefresh: true });
}

/** One invitation into a space, to be joined or declined. */
export function HomeSpaceInvitationScreen({ route }: RouteProps<'HomeSpaceInvitationScreen'>) {
  const { invitationData } = route.params;
  const { invitedRole, adminCount, participantCount } = invitationData;
  const hasInstitute = Boolean(useAtomValue(InstitutesAtom.state)?.length);
  const joining = useOneAtATime();
  const declining = useOneAtATime();
  return (
    <Page>
      {/* Who has no organisation yet has nowhere to go back to. */}
      <Bar
        size="large"
        hasDivider
        title={t('navigationBar_title_check_invitation')}
        actionGroup={hasInstitute ? undefined : []}
      />
      <SpaceWelcome
        headline={t(
          invitedRole === Permission.Admin ? 'headline_text_invited_admin' : 'headline_text_invited_participant',
        )}
        space={invitationData}
        institute={invitationData.institute}
        memberCount={adminCount + participantCount}
      />
      <View style={styles.answers}>
        <ButtonA
          size="medium"
          isFullWithBtn
          isProgress={joining.isBusy}
          text={t('button_text_join_space_invited')}
          onPress={() => void joining.run(() => join(invitationData).catch(() => {}))}
        />
        <ButtonB
          size="medium"
          isFullWithBtn
          hasBorder
          text={t('button_text_decline')}
          isProgress={declining.isBusy}
          onPress={() => confirmDecline(() => void declining.run(() => decline(invitationData).catch(() => {})))}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  answers: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});
