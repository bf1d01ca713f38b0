import { Bar, ButtonB, Page } from '../../components/QuorvelDesign';
import { FormButton } from '../../components/shared/pages/FormButton';
import { PageFoot } from '../../components/shared/pages/PageFoot';
import { SpaceWelcome } from '../../components/shared/spaces/SpaceWelcome';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import type { RouteProps } from '../../services/navigation/routes';
import { StateAtoms, useAtomValue } from '../../state';
import { Permission } from '../../wire/spaces';
import { askDecline, decline, join } from './invitations/answers';

/** One invitation into a space, to be joined or declined. */
export function HomeSpaceInvitationScreen({ route }: RouteProps<'HomeSpaceInvitationScreen'>) {
  const { invitationData } = route.params;
  const { invitedRole, adminCount, participantCount } = invitationData;
  const hasInstitute = Boolean(useAtomValue(StateAtoms.InstitutesAtom.state)?.length);
  const { running, run } = useOneAtATime<'join' | 'decline'>();
  const confirm = async () => {
    if (await askDecline()) await run(() => decline(invitationData), 'decline');
  };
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
      <PageFoot>
        <FormButton
          text="button_text_join_space_invited"
          isBusy={running === 'join'}
          onPress={() => void run(() => join(invitationData), 'join')}
        />
        <ButtonB
          size="medium"
          isFullWithBtn
          hasBorder
          text={t('button_text_decline')}
          isProgress={running === 'decline'}
          onPress={() => void confirm()}
        />
      </PageFoot>
    </Page>
  );
}
