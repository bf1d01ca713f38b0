import { refusalOf } from '../../../../api/failures';
import { orTell, tell } from '../../../../services/overlays/tell';
import { openDraft } from './changeStatus';

const NO_FREE_SURVEY = 'Not enough free survey count';

/** Opens a draft to the members; tells whether it is done. `onNoneLeft` comes instead of a word where a plan is used up. */
export async function publishSurvey(surveyId: number, onNoneLeft?: () => unknown): Promise<boolean> {
  const publishing = openDraft(surveyId);
  if (onNoneLeft) {
    const refusal = await publishing.then(() => undefined, refusalOf);
    if (refusal?.data.message === NO_FREE_SURVEY) {
      onNoneLeft();
      return false;
    }
  }
  if (!(await orTell(publishing))) return false;
  tell('F010_020_toast_published');
  return true;
}
