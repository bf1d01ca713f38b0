import type { SurveyNewAnswerDto } from '../../../../wire/records/surveyAnswers';
import type { SurveyNewAnswerResponseDto, SurveyNewQuestionResponseDto } from '../../../../wire/records/surveys';
import { SurveyAnswerType } from '../../../../wire/spaces';

export type Entry = Readonly<SurveyNewAnswerDto>;
/** One for each question that was touched, in the order in which they were. */
export type Entries = readonly Entry[];

export const entryOf = (entries: Entries, questionId: number) =>
  entries.find((entry) => entry.questionId === questionId);

/** What the service has of somebody, as it is sent. */
export const readEntries = (answers: readonly SurveyNewAnswerResponseDto[]): Entries =>
  answers.flatMap(({ questionId, textAnswer, selectItems }): Entry[] => {
    if (typeof textAnswer === 'string') return [{ questionId, textAnswer }];
    return selectItems ? [{ questionId, choiceItemIds: selectItems.map(({ id }) => id) }] : [];
  });

export function withEntry(entries: Entries, entry: Entry): Entries {
  const old = entryOf(entries, entry.questionId);
  return old ? entries.map((one) => (one === old ? entry : one)) : [...entries, entry];
}

/** Whatever was chosen goes with a second tap, also the one of several. */
export function choose(entries: Entries, { id: questionId, answerType }: SurveyNewQuestionResponseDto, choice: number) {
  const chosen = entryOf(entries, questionId)?.choiceItemIds ?? [];
  const rest = chosen.filter((id) => id !== choice);
  const isSingle = answerType === SurveyAnswerType.Select;
  const choiceItemIds = rest.length < chosen.length ? rest : [...(isSingle ? [] : chosen), choice];
  return withEntry(entries, { questionId, choiceItemIds });
}

export const isGiven = (entry?: Entry) => Boolean(entry?.textAnswer || entry?.choiceItemIds?.length);

/** The web may ask in ways that this version doesn't know. */
export const canShow = ({ answerType }: SurveyNewQuestionResponseDto) =>
  Object.values(SurveyAnswerType).includes(answerType);

export const isWhole = (questions: readonly SurveyNewQuestionResponseDto[], entries: Entries) =>
  questions.every((question) => !question.required || !canShow(question) || isGiven(entryOf(entries, question.id)));
