import type { SurveyNewResponseDto } from '../../src/wire/records/surveys';
import { pick } from '../answers';
import type { Account, State, Survey } from '../state';
import { authorOf, fateOf } from './authors';

export function surveyRecord(state: State, survey: Survey, me: Account): SurveyNewResponseDto {
  const { spaceId, authorId, submissions, openedAt, updatedAt, closedAt } = survey;
  const { pictureUrl, ...author } = authorOf(state, spaceId, authorId);
  return {
    ...pick(survey, 'id', 'index', 'status', 'title', 'content', 'attachments', 'isAnonymous', 'permission'),
    ...pick(survey, 'authorId', 'questions'),
    hasAnswer: submissions.has(me.id),
    author: { ...author, ...fateOf(state, authorId), profile: { pictureUrl } },
    openedAt: openedAt?.toISOString() ?? null,
    updatedAt: updatedAt.toISOString(),
    closedAt: closedAt?.toISOString() ?? null,
  };
}
