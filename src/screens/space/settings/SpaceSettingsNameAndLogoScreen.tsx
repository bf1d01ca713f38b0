import { NavigationBar } from '../../../components/QuorvelDesign';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import { t } from '../../../i18n';
import { useSpaceRecord } from '../../../services/spaces/useSpaceRecord';
import { StateAtoms, useAtomValue } from '../../../state';
import { SpaceInfoForm } from './info/SpaceInfoForm';

/** What a space is called and how it looks: everybody sees it, administrators change it. */
export function SpaceSettingsNameAndLogoScreen() {
  const isAdmin = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.isAdmin ?? false;
  const record = useSpaceRecord();
  const bar = (
    <NavigationBar
      hasDivider
      title={t(isAdmin ? 'navigationBar_title_edit_space_info' : 'navigationBar_title_space_info')}
    />
  );
  if (record.is === 'there')
    return <SpaceInfoForm bar={bar} record={record.data} isAdmin={isAdmin} onSaved={record.reload} />;
  return <MissingPage bar={bar} of={record} />;
}
