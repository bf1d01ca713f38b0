import { StyleSheet, View } from 'react-native';

import { CImage, HeadingText6, NavigationTitleBarA, Page, SubtitleText1 } from '../../../components/LightDesign';
import { ContentSkeleton } from '../../../components/shared/contents/ContentSkeleton';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { List } from '../../../platform/list';
import { deviceInfo } from '../../../services/deviceInfo';
import { useBackgroundSource } from '../../../services/loading/useSource';
import type { QuizResultTarget, RouteProps } from '../../../services/navigation/routes';
import { useGoBack } from '../../../services/navigation/useLeave';
import { StateAtoms, useAtomValue } from '../../../state';
import type { ContentDetailQuizDto } from '../../../wire/records/contentDetails';
import type { QuizSubmitResultReadDto } from '../../../wire/records/quizzes';
import { findResult } from './findResult';
import { loadQuiz, useRefusedQuiz } from './loadQuiz';
import { AnsweredQuestion } from './result/AnsweredQuestion';
import { MemberHeader } from './result/MemberHeader';
import { OwnHeader } from './result/OwnHeader';
import { ResultCard } from './result/ResultCard';

/** A quiz with what somebody made of it. */
interface Outcome {
  content: ContentDetailQuizDto;
  /** Null while they have not submitted. */
  result: QuizSubmitResultReadDto | null;
}

function useOutcome({ contentId, authorId, quizData }: QuizResultTarget) {
  const spaceId = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.id;
  const { onFailure } = useRefusedQuiz();
  return useBackgroundSource<Outcome>({
    of: spaceId ? [spaceId, contentId, authorId] : null,
    load: async () => {
      const content = quizData ?? (await loadQuiz(spaceId ?? 0, contentId));
      return { content, result: await findResult(content.quiz.id, authorId) };
    },
    onFailure,
  });
}

/** The result of one member: their own, or for administrators anybody's. */
export function SpaceCourseworkQuizResultScreen({ route: { params } }: RouteProps<'SpaceCourseworkQuizResultScreen'>) {
  const goBack = useGoBack();
  const isAdmin = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.isAdmin ?? false;
  const { is, data, reload } = useOutcome(params);
  if (is === 'loading') return <ContentSkeleton.Quiz isAdmin={isAdmin} />;

  const bar = <NavigationTitleBarA title={t('F050_040_navigation_title_quiz_result')} onPressNavigate={goBack} />;
  if (!data) return <MissingPage bar={bar} of={{ is, reload }} />;
  const { content, result } = data;
  return (
    <Page reachesEdge>
      {bar}
      <List
        data={result ? content.quiz.questions : []}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item, index }) => (
          <ResultCard>
            <AnsweredQuestion question={item} answer={result?.answers[index]} />
          </ResultCard>
        )}
        estimatedItemSize={400}
        ListHeaderComponent={
          isAdmin ? (
            <MemberHeader member={params.authorData} result={result} />
          ) : (
            <OwnHeader content={content} result={result} />
          )
        }
        ListEmptyComponent={result ? null : <NotSubmitted />}
        style={styles.list}
        contentContainerStyle={styles.content}
      />
    </Page>
  );
}

const NotSubmitted = () => (
  <View style={styles.blank}>
    <CImage src={picture('ILLUSTRATIONS_BLANK_DOWNCAST_WITH_SWEAT')} size={{ width: 120, height: 120 }} />
    <HeadingText6 color="primary" bold="semi-bold" textAlign="center" margin={{ top: 8, bottom: 12 }}>
      {t('F050_040_blank_title_not_submitted')}
    </HeadingText6>
    <SubtitleText1 color="secondary" textAlign="center">
      {t('F050_040_blank_description_not_submitted')}
    </SubtitleText1>
  </View>
);

const styles = StyleSheet.create({
  list: { backgroundColor: '#f8f8f8' },
  content: { paddingBottom: deviceInfo.safeAreaBottomSpace + (deviceInfo.isAndroid ? 48 : 32) },
  blank: { alignItems: 'center', paddingTop: 106, paddingHorizontal: 24 },
});
