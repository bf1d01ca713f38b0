import { startTransition, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { HeadingText5, SubtitleText2 } from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { VerticalPager } from '../../../../platform/verticalPager';
import type { ContentDetailQuizDto } from '../../../../wire/records/contentDetails';
import type { QuizQuestionDto } from '../../../../wire/records/quizzes';
import { QuizText } from '../question/QuizText';
import type { Answers } from './answers';
import { AskedQuestion } from './AskedQuestion';
import { PageProgress } from './PageProgress';
import { PagingBar } from './PagingBar';

/** At its end a page leaves the swipe to the pager. On iPhones, one that bounces would keep it. */
const inPager = { nestedScrollEnabled: true, bounces: false };

interface Props {
  content: ContentDetailQuizDto;
  answers: Answers;
  onChoose: (question: QuizQuestionDto, optionId: number) => void;
  isSending: boolean;
  onSubmit: () => void;
}

/** The description of a quiz and its questions, a page each. */
export function Questions({ content, answers, onChoose, isSending, onSubmit }: Props) {
  const [page, setPage] = useState(0);
  /** The farthest page so far. Those behind the next two are drawn later, so that a long quiz opens at once. */
  const [reached, setReached] = useState(0);
  const { questions } = content.quiz;
  const last = questions.length;
  const turnTo = (to: number) => {
    setPage(to);
    startTransition(() => setReached((old) => Math.max(old, to)));
  };
  return (
    <>
      <PageProgress share={(page + 1) / (last + 1)} />
      <VerticalPager page={page} onPage={turnTo}>
        <Description content={content} />
        {questions.map((question, index) => (
          <ScrollView key={question.id} {...inPager} contentContainerStyle={styles.question}>
            {index < reached + 2 && (
              <AskedQuestion
                question={question}
                count={last}
                chosen={answers.find(({ questionId }) => questionId === question.id)?.optionIds}
                onChoose={onChoose}
              />
            )}
          </ScrollView>
        ))}
      </VerticalPager>
      <PagingBar page={page} last={last} onPage={turnTo} isSending={isSending} onSubmit={onSubmit} />
    </>
  );
}

const Description = ({ content: { title, description, attachments } }: { content: ContentDetailQuizDto }) => (
  <ScrollView {...inPager} contentContainerStyle={styles.description}>
    <HeadingText5 accessibilityRole="header" bold="semi-bold" color="primary">
      {title || t('Word_Untitled')}
    </HeadingText5>
    <QuizText
      text={description}
      instead={t('Word_No_Description')}
      as={SubtitleText2}
      pictures={attachments}
      pictureType="post"
    />
  </ScrollView>
);

const styles = StyleSheet.create({
  description: { gap: 16, padding: 24, paddingBottom: 100 },
  question: { paddingHorizontal: 24, paddingBottom: 100 },
});
