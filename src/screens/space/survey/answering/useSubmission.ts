import { ApiModule } from '../../../../api';
import { sendOnce } from '../../../../services/loading/sendOnce';
import { StateAtoms, useAtomValue } from '../../../../state';
import { type Entries, readEntries, saySame } from './entries';

/**
 * Sends the answers to a survey, and tells whether they count: not when earlier ones had arrived,
 * from another device or when nobody heard of it.
 */
export function useSubmission(surveyId: number) {
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id ?? 0;
  return async (given: Entries) => {
    const post = async () => {
      await ApiModule.Survey.POST_surveys_answer(surveyId, { answers: [...given] });
      return given;
    };
    const findArrived = async () => {
      const { answers, submitTime } = (await ApiModule.Survey.GET_answers(surveyId, { userId })).data;
      return answers.length > 0 || submitTime ? readEntries(answers) : null;
    };
    return saySame(given, await sendOnce(['answers to survey', surveyId], post, findArrived));
  };
}
