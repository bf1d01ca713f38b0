import { ApiModule } from '../../../../api';
import { StateAtoms, store } from '../../../../state';
import { SurveyStatus } from '../../../../wire/spaces';

async function hasStatus(surveyId: number, status: SurveyStatus) {
  const courseId = store.get(StateAtoms.SpacesAtom.selectedSpace)?.id ?? 0;
  const surveys = await ApiModule.Survey.GET_surveys({ courseId, status: [status] }).catch(() => []);
  return surveys.some(({ id }) => id === surveyId);
}

/** What has failed may have been done before, though nobody heard of it: then the survey has its new status. */
async function orDone(surveyId: number, status: SurveyStatus, work: Promise<unknown>) {
  await work.catch(async (error: unknown) => {
    if (!(await hasStatus(surveyId, status))) throw error;
  });
}

/** Opens a draft to the members. */
export const openDraft = (surveyId: number) =>
  orDone(surveyId, SurveyStatus.Proceeding, ApiModule.Survey.PATCH_surveys_open(surveyId));

/** Ends a survey, once and for all. */
export const endSurvey = (surveyId: number) =>
  orDone(surveyId, SurveyStatus.Closed, ApiModule.Survey.PATCH_surveys_close(surveyId));
