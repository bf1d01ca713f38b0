import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native';
import { atom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';

import { ApiModule } from '../../../../api';
import { useSource } from '../../../../services/loading/useSource';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { orTell } from '../../../../services/overlays/tell';
import { amend, StateAtoms, store } from '../../../../state';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import type { SurveyNewResponseDto } from '../../../../wire/records/surveys';
import { CoursePlan, SurveyStatus } from '../../../../wire/spaces';

const lists = {
  published: [SurveyStatus.Proceeding, SurveyStatus.Closed],
  drafts: [SurveyStatus.Writing],
};
export type SurveyList = keyof typeof lists;

const listSurveys = (courseId: number, list: SurveyList, signal?: AbortSignal) =>
  ApiModule.Survey.GET_surveys({ courseId, status: lists[list] }, { signal });

const FREE = 2;

/** How many surveys a space may still publish; on other plans nobody counts. */
const freeSurveys = ({ plan }: SpaceSummaryDto, published: readonly SurveyNewResponseDto[] | undefined) =>
  plan === CoursePlan.Basic && published ? Math.max(FREE - published.length, 0) : undefined;

const publishedSurveys = atom<SurveyNewResponseDto[] | null>(null);
export const noteAnswered = (surveyId: number) =>
  amend(publishedSurveys, (all) => all.map((one) => (one.id === surveyId ? { ...one, hasAnswer: true } : one)));

/** Both lists, loaded each time the tab shows: so what was answered, published or ended elsewhere is never missed. */
export function useSurveys(space: SpaceSummaryDto, list: SurveyList) {
  const { id, isAdmin } = space;
  const published = useSource<SurveyNewResponseDto[]>({
    of: [id, 'published'],
    load: (signal) => listSurveys(id, 'published', signal),
    into: publishedSurveys,
  });
  const drafts = useSource<SurveyNewResponseDto[]>({
    of: isAdmin && list === 'drafts' ? [id, 'drafts'] : null,
    load: (signal) => listSurveys(id, 'drafts', signal),
  });
  const reload = () => Promise.all([published.reload(), list === 'drafts' && drafts.reload()]);
  const shown = list === 'drafts' ? drafts : published;
  return { shown, left: freeSurveys(space, published.data), reload };
}

/** Whoever leads the space follows a published survey; everybody else answers it or reads their answers. */
export function openSurvey({ isAdmin }: SpaceSummaryDto, surveyData: SurveyNewResponseDto, surveyCount?: number) {
  if (isAdmin && surveyData.status !== SurveyStatus.Writing) navigate('SurveyAdminDashBoardScreen', { surveyData });
  else navigate('SurveyViewerScreen', { surveyData, surveyCount });
}

type Params = { Survey: { surveyId?: number | string } | undefined };

/** Opens the survey that a notification or a link has named: each of them once, and in its own space. */
export function useNamedSurvey(space: SpaceSummaryDto) {
  const { params } = useRoute<RouteProp<Params, 'Survey'>>();
  const navigation = useNavigation();
  const find = useEffectEvent(async (surveyId: number) => {
    const isIt = ({ id }: SurveyNewResponseDto) => id === surveyId;
    const published = await listSurveys(space.id, 'published');
    const survey =
      published.find(isIt) ?? (space.isAdmin ? (await listSurveys(space.id, 'drafts')).find(isIt) : undefined);
    const isStillHere = store.get(StateAtoms.SpacesAtom.selectedSpace)?.id === space.id && navigation.isFocused();
    if (survey && isStillHere) openSurvey(space, survey, freeSurveys(space, published));
  });
  useEffect(() => {
    if (params?.surveyId) void orTell(find(Number(params.surveyId)));
  }, [params]);
}
