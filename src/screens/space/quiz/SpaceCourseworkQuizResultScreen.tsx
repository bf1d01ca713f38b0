import { StyleSheet, View } from 'react-native';

import { CImage, HeadingText6, NavigationTitleBarA, Page, SubtitleText1 } from '../../../components/LightDesign';
import { ContentSkeleton } from '../../../components/shared/contents/ContentSkeleton';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { List } from '../../../platform/list';
import { deviceInfo } from '../../../services/deviceInfo';
import type { RouteProps } from '../../../services/navigation/routes';
import { useGoBack } from '../../../services/navigation/useLeave';
import { StateAtoms, useAtomValue } from '../../../state';
import { findResult } from './findResult';
import { loadQuiz, useQuizSource } from './loadQuiz';
import { AnsweredQuestion } from './result/AnsweredQuestion';
import { MemberHeader } from './result/MemberHeader';
import { OwnHeader } from './result/OwnHeader';
import { ResultCard } from './result/ResultCard';

/** The result of one member: their own, or for administrators anybody's. */
export function SpaceCourseworkQuizResultScreen({ route: { params } }: RouteProps<'SpaceCourseworkQuizResultScreen'>) {
  const goBack = useGoBack();
  const isAdmin = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.isAdmin ?? false;
  const { contentId, authorId, quizData } = params;
  const { is, data, reload } = useQuizSource([contentId, authorId], async (spaceId) => {
    const content = quizData ?? (await loadQuiz(spaceId, contentId));
    return { content, result: await findResult(content.quiz.id, authorId) };
  });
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
