import { ApiModule } from '../../../../api';
import { sendFirst } from '../../../../services/loading/sendOnce';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { Entries } from './entries';

/** Sends the answers to a survey. */
export function useSubmission(surveyId: number) {
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id ?? 0;
  return (answers: Entries) =>
    sendFirst<unknown>(
      ['answers to survey', surveyId, answers],
      () => ApiModule.Survey.POST_surveys_answer(surveyId, { answers: [...answers] }),
      async () => {
        const { data } = await ApiModule.Survey.GET_answers(surveyId, { userId });
        return data.answers.length > 0 || data.submitTime ? data : null;
      },
    );
}
