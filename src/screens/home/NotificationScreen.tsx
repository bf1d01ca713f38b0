import { atom } from 'jotai';
import { useDeferredValue, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { TabView } from 'react-native-tab-view';

import { ApiModule } from '../../api';
import { Bar, Page } from '../../components/QuorvelDesign';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { orTell } from '../../services/overlays/tell';
import { StateAtoms, useAtomValue } from '../../state';
import { NotificationCategory } from '../../wire/notifications';
import { NoticeList } from './notifications/NoticeList';
import { SpaceFilter } from './notifications/SpaceFilter';
import { useNotices, type Notice } from './notifications/useNotices';
import { DarkTabBar } from './spaces/SpaceTabBar';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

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
  /** The tab answers first, then its rows are drawn. */
  const shownIndex = useDeferredValue(index);
  const [routes] = useState(() => tabs.map(({ key, text }) => ({ key, title: t(text) })));
  /** What each tab has shown stands at once when it is opened again. */
  const [homes] = useState(() => tabs.map(() => atom<Notice[] | null>(null)));
  const choice = useAtomValue(InstitutesAtom.selectedInstituteAtom);
  const spaces = useAtomValue(SpacesAtom.state);
  const anew = useMemo(() => ({ choice, spaces }), [choice, spaces]);
  const [spaceId, setSpaceId] = useState<number>();
  /** Of another organisation there is no such space. */
  const space = spaces?.find(({ id }) => id === spaceId);

  const instituteId = choice?.selectedInstitute.id;
  const category = tabs[shownIndex]?.category;
  const notices = useNotices({ instituteId, category, courseId: space?.id, anew, into: homes[shownIndex] });
  const { reload, pull } = notices;
  const { run } = useOneAtATime();

  const chooseSpace = (id?: number) => {
    if (id === space?.id) void reload();
    else setSpaceId(id);
  };
  const readAll = async () => {
    const request = ApiModule.Notification.PATCH_notificationAllReadRequest(category, space?.id, instituteId ?? 0);
    if (await orTell(request)) await reload();
  };
  // A pull shows everything again.
  const shown = { ...notices, pull: space ? { ...pull, onRefresh: () => chooseSpace() } : pull };
  return (
    <Page reachesEdge>
      <Bar size="large" hasDivider title={t('Word_Notification')} actionGroup={[]} />
      <SpaceFilter spaces={spaces ?? []} chosen={space} onChoose={chooseSpace} />
      <TabView
        initialLayout={{ width }}
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderTabBar={DarkTabBar}
        // There is one list, and the tab that shows draws it: a page that slides in would be empty.
        animationEnabled={false}
        renderScene={({ route }) =>
          route.key === tabs[shownIndex]?.key ? (
            <NoticeList notices={shown} instituteId={instituteId ?? 0} onReadAll={() => void run(readAll)} />
          ) : null
        }
      />
    </Page>
  );
}
