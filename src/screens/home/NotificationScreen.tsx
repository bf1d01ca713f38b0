import { useDeferredValue, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { Later } from '../../components/core/Later';
import { Bar, Page } from '../../components/QuorvelDesign';
import { t } from '../../i18n';
import { StateAtoms, useAtomValue } from '../../state';
import { NotificationCategory } from '../../wire/notifications';
import { NoticeList } from './notifications/NoticeList';
import { SpaceFilter } from './notifications/SpaceFilter';
import { DarkTabBar } from './spaces/SpaceTabBar';

const tabs = [
  { key: 'all', text: 'label_text_all', category: undefined },
  { key: 'important', text: 'label_text_priority', category: NotificationCategory.Priority },
  { key: 'activity', text: 'label_text_activity', category: NotificationCategory.Activity },
  { key: 'update', text: 'label_text_updates', category: NotificationCategory.Updates },
] as const;

/** The third tab: what has happened in the chosen organisation. */
export function NotificationScreen() {
  const { width } = useWindowDimensions();
  const [index, setIndex] = useState(0);
  /** The tab answers first, then its list: a second tap finds it open already. */
  const shownIndex = useDeferredValue(index);
  const [routes] = useState(() => tabs.map(({ key, text }) => ({ key, title: t(text) })));
  const choice = useAtomValue(StateAtoms.InstitutesAtom.selectedInstituteAtom);
  const spaces = useAtomValue(StateAtoms.SpacesAtom.state);
  const [filter, setFilter] = useState<{ spaceId?: number }>({});
  const anew = useMemo(() => ({ choice, spaces, filter }), [choice, spaces, filter]);
  /** Of another organisation there is no such space. */
  const space = spaces?.find(({ id }) => id === filter.spaceId);
  /** Also loads anew what is chosen already. */
  const chooseSpace = (spaceId?: number) => setFilter({ spaceId });
  return (
    <Page reachesEdge>
      <Bar size="large" hasDivider title={t('Word_Notification')} actionGroup={[]} />
      <SpaceFilter spaces={spaces ?? []} chosen={space} onChoose={chooseSpace} />
      <TabView
        lazy
        initialLayout={{ width }}
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderTabBar={DarkTabBar}
        animationEnabled={false}
        renderScene={({ route }) => {
          const place = routes.findIndex(({ key }) => key === route.key);
          return (
            <Later isUrgent={place === 0}>
              <NoticeList
                isFirst={place === 0}
                instituteId={choice?.selectedInstitute.id}
                category={tabs[place]?.category}
                courseId={space?.id}
                anew={anew}
                isShowing={place === shownIndex}
                onShowAll={chooseSpace}
              />
            </Later>
          );
        }}
      />
    </Page>
  );
}
