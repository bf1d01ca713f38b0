import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ButtonB, Page } from '../../../components/LightDesign';
import { useTrailing } from '../../../components/LightDesign/useTrailing';
import { ContentBar } from '../../../components/shared/contents/ContentBar';
import { ContentSkeleton } from '../../../components/shared/contents/ContentSkeleton';
import { useReminder } from '../../../components/shared/contents/useReminder';
import { PageChoice } from '../../../components/shared/lists/PageChoice';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import { PageFoot } from '../../../components/shared/pages/PageFoot';
import { t } from '../../../i18n';
import { contentIdOf, type RouteProps } from '../../../services/navigation/routes';
import { useNow } from '../../../services/now';
import { useNeighbours } from '../../../services/spaces/useNeighbours';
import { StateAtoms, useAtomValue } from '../../../state';
import { MemberList } from './dashboard/MemberList';
import { stageOf } from './dashboard/stageOf';
import { Summary } from './dashboard/Summary';
import { TableHead } from './dashboard/TableHead';
import { useMemberTable } from './dashboard/useMemberTable';
import { loadQuiz, useQuizSource } from './loadQuiz';

/** How a quiz goes, for those who lead the space. */
export function SpaceCourseworkQuizAdminDashboardScreen({
  route: { params },
}: RouteProps<'SpaceCourseworkQuizAdminDashboardScreen'>) {
  const isAdmin = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.isAdmin ?? false;
  const id = contentIdOf(params);
  const { is, data: content, reload } = useQuizSource([id], (spaceId) => loadQuiz(spaceId, id));
  const steps = useNeighbours(content?.id);
  const table = useMemberTable(content?.quiz.id);
  const now = useNow();
  const reminder = useReminder(content?.id);
  const remind = useTrailing(() => void reminder.remind());
  const page = useRef<ScrollView>(null);
  const summaryHeight = useRef(0);
  /** On a small phone the keyboard would cover the search. */
  const showTable = () => page.current?.scrollTo({ y: summaryHeight.current });

  const { view, show, rows, answer, pages } = table;
  const isOnItsWay = !answer && rows.is === 'loading';
  if (is === 'loading' || (content && isOnItsWay)) return <ContentSkeleton.Quiz isAdmin={isAdmin} />;
  if (!content || !answer) return <MissingPage bar={<ContentBar {...steps} />} of={content ? rows : { is, reload }} />;
  const isIncomplete = view.tab === 'incomplete' && rows.data && rows.data.items.length > 0;
  const stage = stageOf(content, now);
  const canComplete = content.isVisibleForParticipants && (stage === 'notScheduled' || stage === 'running');
  return (
    <Page>
      <ContentBar {...steps} />
      <ScrollView ref={page} stickyHeaderIndices={sticky} keyboardShouldPersistTaps="handled">
        <View onLayout={({ nativeEvent }) => (summaryHeight.current = nativeEvent.layout.height)}>
          <Summary content={content} answer={answer} />
        </View>
        <TableHead table={table} onSearch={showTable} />
        <MemberList content={content} table={table} />
      </ScrollView>
      <PageChoice page={view.page} pages={pages} limit={view.limit} onChange={show} />
      {isIncomplete && (
        <PageFoot style={styles.button}>
          <ButtonB
            size="medium"
            text={t('F050_040_button_renotify_incomplete')}
            state={canComplete ? 'normal' : 'disabled'}
            onPress={remind}
          />
        </PageFoot>
      )}
    </Page>
  );
}

const sticky = [1];

const styles = StyleSheet.create({ button: { paddingHorizontal: 24, paddingVertical: 8 } });
