import { Bar, Page } from '../../components/QuorvelDesign';
import { t } from '../../i18n';
import { List } from '../../platform/list';
import { deviceInfo } from '../../services/deviceInfo';
import { StateAtoms, useAtomValue } from '../../state';
import { SpaceRow } from './spaces/SpaceRow';

const { SpacesAtom } = StateAtoms;

/** From one space into another of the same organisation. */
export function MySpaceListFullScreenModal() {
  const spaces = useAtomValue(SpacesAtom.state)?.filter(({ isActive }) => isActive) ?? [];
  const open = useAtomValue(SpacesAtom.selectedSpace)?.id;
  return (
    <Page reachesEdge>
      <Bar size="large" hasDivider title={t('global_navigation_bar_my_space')} />
      <List
        data={spaces}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <SpaceRow space={item} isOpen={item.id === open} />}
        recycleItems
        estimatedItemSize={72}
        contentContainerStyle={{ paddingBottom: deviceInfo.safeAreaBottomSpace }}
      />
    </Page>
  );
}
