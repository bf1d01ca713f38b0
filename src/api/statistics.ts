import type { StatisticsQueryDto } from '../wire/records/statistics';
import { apiRequest, type RequestOptions } from './request';
import { addUrlParams } from './urls';

type Space = { courseId: number };

const getter = (template: string) => (path: Space, query?: StatisticsQueryDto, options?: RequestOptions) =>
  apiRequest('GET', addUrlParams(template, { path, query }), null, options);

/** The statistics of a space. */
export const Statistics = {
  GET_totalStatistics: getter('/statistics/:courseId/total'),
  GET_chartStatistics: getter('/statistics/:courseId/chart'),
  GET_memberStatistics: getter('/v3/statistics/:courseId/members'),
  GET_membersExcel: getter('/statistics/:courseId/members-excel'),
  GET_lectureProgressesExcel: getter('/courses/:courseId/lecture-progresses-excel'),
  GET_interactionTopThreeUser: (path: Space, kind: 'curious' | 'like' | 'clap', options?: RequestOptions) =>
    getter(`/statistics/:courseId/${kind}-top-three-user`)(path, undefined, options),
};
