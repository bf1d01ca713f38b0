import { ApiModule } from '../../../../api';
import { orDone } from '../../../../api/failures';
import { StateAtoms, store } from '../../../../state';
import { SurveyStatus } from '../../../../wire/spaces';

export async function hasStatus(surveyId: number, status: SurveyStatus) {
  const courseId = store.get(StateAtoms.SpacesAtom.selectedSpace)?.id ?? 0;
  const surveys = await ApiModule.Survey.GET_surveys({ courseId, status: [status] });
  return surveys.some(({ id }) => id === surveyId);
}

/** Opens a draft to the members. */
export const openDraft = (surveyId: number) =>
  orDone(ApiModule.Survey.PATCH_surveys_open(surveyId), () => hasStatus(surveyId, SurveyStatus.Proceeding));

/** Ends a survey, once and for all. */
export const endSurvey = (surveyId: number) =>
  orDone(ApiModule.Survey.PATCH_surveys_close(surveyId), () => hasStatus(surveyId, SurveyStatus.Closed));
