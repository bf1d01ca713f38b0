import { NavigationBar } from '../../../components/QuorvelDesign';
import { FormPage } from '../../../components/shared/pages/FormPage';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import { t } from '../../../i18n';
import type { RouteProps } from '../../../services/navigation/routes';
import { StateAtoms, useAtomValue } from '../../../state';
import { Permission } from '../../../wire/spaces';
import { EntryCode, ShareButtons } from './codes/EntryCode';
import { useEntryCode } from './codes/useEntryCode';

/** The code of one level, to be handed on, switched off or replaced. */
export function SpaceSettingsShareEntryCodeScreen({ route }: RouteProps<'SpaceSettingsShareEntryCodeScreen'>) {
  const spaceId = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.id ?? 0;
  const isForAdmins = route.params?.isAdminEntryCode ?? false;
  const code = useEntryCode(spaceId, isForAdmins ? Permission.Admin : Permission.Participant);
  const { entry } = code;
  const bar = <NavigationBar title={t(isForAdmins ? 'invite_title_shareAdmin' : 'invite_title_shareParticipant')} />;
  if (entry.is !== 'there') return <MissingPage bar={bar} of={entry} />;
  const shared = { isForAdmins, copy: code.copyLatest };
  return (
    <FormPage bar={bar} footer={entry.data.isActive && <ShareButtons {...shared} onReset={code.reset} />}>
      <EntryCode {...shared} code={entry.data.code.toUpperCase()} isActive={entry.data.isActive} onTurn={code.turn} />
    </FormPage>
  );
}
