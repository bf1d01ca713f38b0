import {
  CannotUpdateQuizHasSubmitters,
  ExpiredQuizError,
  NoSubmittedQuizAnswerError,
  QuizHiddenSubmitError,
  QuizVersionMismatchedError,
  SubmittedQuizAnswerError,
} from '../../src/wire/errorCodes';
import type { QuizAnswersCreateDto, QuizUpdateDto } from '../../src/wire/records/quizBodies';
import type { QuizQuestionDto, QuizSubmitResultReadDto } from '../../src/wire/records/quizzes';
import { pick } from '../answers';
import { refuse } from '../refusal';
import { type Account, type Content, newId, type Quiz, type State } from '../state';
import { statusOf } from './contents';

/** A question counts when exactly the right options were chosen. */
function mark({ type, options }: QuizQuestionDto, chosen: number[]) {
  const correct = options.filter(({ isCorrect }) => isCorrect).map(({ id }) => id);
  const isCorrect = correct.length === chosen.length && correct.every((id) => chosen.includes(id));
  return type === 'SingleSelect'
    ? { isCorrect, submittedOptionId: chosen[0] ?? null, correctOptionId: correct[0] ?? 0 }
    : { isCorrect, submittedOptionIds: chosen, correctOptionIds: correct };
}

export function resultOf({ questions, scorePerQuestion, submissions }: Quiz, userId: number) {
  const submission = submissions.get(userId);
  if (!submission) return undefined;
  const answers = questions.map((question) => mark(question, submission.chosen.get(question.id) ?? []));
  const correctAnswerCount = answers.filter(({ isCorrect }) => isCorrect).length;
  return {
    answers,
    correctAnswerCount,
    totalQuestionCount: questions.length,
    score: correctAnswerCount * scorePerQuestion,
    totalScore: questions.length * scorePerQuestion,
    completedAt: submission.completedAt.toISOString(),
  } satisfies QuizSubmitResultReadDto;
}

export const resultFor = (quiz: Quiz, userId: number) =>
  resultOf(quiz, userId) ?? refuse(400, NoSubmittedQuizAnswerError);

export function submit(
  content: Content,
  quiz: Quiz,
  me: Account,
  now: Date,
  { answers, version }: QuizAnswersCreateDto,
) {
  if (!content.isVisibleForParticipants) refuse(400, QuizHiddenSubmitError);
  if (statusOf(content, now) === 'LECTURE_ENDED') refuse(400, ExpiredQuizError);
  if (version !== quiz.version) refuse(400, QuizVersionMismatchedError);
  if (quiz.submissions.has(me.id)) refuse(400, SubmittedQuizAnswerError);
  const chosen = new Map(answers.map(({ questionId, optionIds }) => [questionId, optionIds]));
  quiz.submissions.set(me.id, { chosen, completedAt: now });
  return resultFor(quiz, me.id);
}

/** An author edits a quiz on the web. Answers to the old version are in the way, unless they are to go. */
export function edit(state: State, content: Content, quiz: Quiz, { quiz: update }: QuizUpdateDto) {
  if (update.resetSubmitterScore) quiz.submissions.clear();
  if (quiz.submissions.size > 0) refuse(400, CannotUpdateQuizHasSubmitters);
  quiz.questions = update.questions.map(({ id, type, order, text, attachments, options }) => ({
    id: id ?? newId(state),
    type,
    order,
    text,
    attachments,
    options: options.map((option) => ({
      ...pick(option, 'order', 'text', 'isCorrect', 'attachments'),
      id: option.id ?? newId(state),
    })),
  }));
  quiz.scorePerQuestion = update.scorePerQuestion;
  quiz.version += 1;
  content.title = update.title;
  content.description = update.description;
}
