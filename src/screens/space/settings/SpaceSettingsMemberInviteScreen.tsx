import { NavigationBar } from '../../../components/QuorvelDesign';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import { t } from '../../../i18n';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { useSpaceRecord } from '../../../services/spaces/useSpaceRecord';
import { InvitationForm } from './invitations/InvitationForm';

/** Invites people into the open space by their addresses. */
export function SpaceSettingsMemberInviteScreen() {
  const record = useSpaceRecord();
  const bar = (
    <NavigationBar
      hasDivider
      title={t('D060_020_010_list_inviteMembers')}
      onBackButtonPress={() => navigate('LocalNavigationBar')}
    />
  );
  if (record.is === 'there')
    return <InvitationForm bar={bar} space={record.data} onFailure={() => void record.reload()} />;
  return <MissingPage bar={bar} of={record} />;
}
