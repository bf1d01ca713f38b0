import { useMemo, useState } from 'react';

import { Later } from '../../components/core/Later';
import { Bar, Page } from '../../components/QuorvelDesign';
import { t } from '../../i18n';
import { StateAtoms, useAtomValue } from '../../state';
import { NotificationCategory } from '../../wire/notifications';
import { NoticeList } from './notifications/NoticeList';
import { SpaceFilter } from './notifications/SpaceFilter';
import { TabPages } from './TabPages';

const pages = [
  { title: 'label_text_all', category: undefined },
  { title: 'label_text_priority', category: NotificationCategory.Priority },
  { title: 'label_text_activity', category: NotificationCategory.Activity },
  { title: 'label_text_updates', category: NotificationCategory.Updates },
] as const;

/** The third tab: what has happened in the chosen organisation. */
export function NotificationScreen() {
  const choice = useAtomValue(StateAtoms.InstitutesAtom.selectedInstituteAtom);
  const spaces = useAtomValue(StateAtoms.SpacesAtom.state);
  const badge = useAtomValue(StateAtoms.NotificationAtom.badge);
  const instituteId = choice?.selectedInstitute.id;
  const [filter, setFilter] = useState<{ instituteId?: number; spaceId?: number }>({ instituteId });
  // Whoever comes back to an organisation finds all of its spaces.
  if (filter.instituteId !== instituteId) setFilter({ instituteId });
  const anew = useMemo(() => ({ choice, spaces, filter, badge }), [choice, spaces, filter, badge]);
  const space = spaces?.find(({ id }) => id === filter.spaceId);
  /** Also loads anew what is chosen already. */
  const chooseSpace = (spaceId?: number) => setFilter({ instituteId, spaceId });
  return (
    <Page reachesEdge>
      <Bar size="large" hasDivider title={t('Word_Notification')} actionGroup={[]} />
      <SpaceFilter spaces={spaces ?? []} chosen={space} onChoose={chooseSpace} />
      <TabPages isCalm pages={pages}>
        {(page, isOpen) => (
          <Later isUrgent={page === pages[0]}>
            <NoticeList
              isFirst={page === pages[0]}
              instituteId={instituteId}
              category={page.category}
              courseId={space?.id}
              anew={anew}
              isShowing={isOpen}
              onShowAll={chooseSpace}
            />
          </Later>
        )}
      </TabPages>
    </Page>
  );
}
