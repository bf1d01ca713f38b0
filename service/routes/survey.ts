import { NoPermission } from '../../src/wire/errorCodes';
import {
  SurveyNewAnswerCreateDto,
  SurveyNewAnswerSearchQueryDto,
  SurveyNewSearchDto,
  SurveyNewSumbitQueryDto,
} from '../../src/wire/records/surveyAnswers';
import type { SurveyNewAnswerResultResponseDto, SurveySubmitResponseDto } from '../../src/wire/records/surveys';
import { pick } from '../answers';
import { refuse, withId } from '../refusal';
import { routes } from '../route';
import { administrated, isAdmin, memberOf, spaceOf } from '../school/members';
import { membersOf } from '../school/membership';
import { nicknameFor } from '../school/nicknames';
import { tellOfSurvey } from '../school/notices';
import type { Account, State, Survey } from '../state';
import { authorOf, fateOf } from '../views/authors';
import { surveyRecord } from '../views/surveys';

/** So many surveys are free in a space of the basic plan. */
const FREE_SURVEYS = 2;

function surveyOf(state: State, me: Account, id: number): Survey {
  const survey = withId(state.surveys, id, 'survey/NOT_FOUND');
  memberOf(spaceOf(state, survey.spaceId), me);
  return survey;
}

function ownSurvey(state: State, me: Account, id: number): Survey {
  const survey = surveyOf(state, me, id);
  return survey.authorId === me.id ? survey : refuse(403, NoPermission);
}

const published = (state: State, spaceId: number) =>
  state.surveys.filter((survey) => survey.spaceId === spaceId && survey.status !== 'WRITING');

/** In an anonymous survey a person is known by the nickname that they have there. */
const nicknameIn = ({ id }: Survey, userId: number) => nicknameFor(id * 7 + userId);

export const survey = routes({
  'GET /surveys/v3': ({ state, me, query }) => {
    const { courseId = 0, status } = query(SurveyNewSearchDto);
    const space = spaceOf(state, courseId);
    memberOf(space, me);
    return state.surveys
      .filter(
        (one) =>
          one.spaceId === courseId &&
          (!status || status.includes(one.status)) &&
          (one.status !== 'WRITING' || isAdmin(state, space, me)),
      )
      .map((one) => surveyRecord(state, one, me));
  },

  'GET /surveys/v3/:id/answer': ({ state, me, ids, query }): SurveyNewAnswerResultResponseDto => {
    const asked = surveyOf(state, me, ids.id);
    const { userId, nicknameId } = query(SurveyNewAnswerSearchQueryDto);
    const answererId = nicknameId
      ? [...asked.submissions.keys()].find((id) => nicknameIn(asked, id).id === Number(nicknameId))
      : Number(userId);
    if (answererId !== me.id) administrated(state, asked.spaceId, me);
    const submission = asked.submissions.get(answererId ?? 0);
    const createdAt = submission?.submittedAt.toISOString() ?? '';
    return {
      answers: (submission?.answers ?? []).map(({ questionId, textAnswer = null, choiceItemIds }) => ({
        questionId,
        textAnswer,
        selectItems: choiceItemIds?.map((id) => ({ id })) ?? null,
        userId: asked.isAnonymous && answererId !== me.id ? 0 : (answererId ?? 0),
        createdAt,
      })),
      submitTime: createdAt || null,
    };
  },
  'POST /surveys/v3/:id/answer': ({ state, me, now, ids, body }) => {
    const asked = surveyOf(state, me, ids.id);
    const { answers } = body(SurveyNewAnswerCreateDto);
    if (asked.status !== 'PROCEEDING') refuse(400, { message: 'The survey is not open' });
    if (asked.submissions.has(me.id)) refuse(400, { message: 'Already answered' });
    const answered = new Set(answers.map(({ questionId }) => questionId));
    if (asked.questions.some(({ id, required }) => required && !answered.has(id)))
      refuse(400, { message: 'A required answer is missing' });
    asked.submissions.set(me.id, { answers, submittedAt: now });
  },

  'GET /surveys/v3/:id/answer/submit': ({ state, me, ids, query }): SurveySubmitResponseDto => {
    const asked = surveyOf(state, me, ids.id);
    const space = administrated(state, asked.spaceId, me);
    const { skip = 0, take = 10 } = query(SurveyNewSumbitQueryDto);
    const participants = membersOf(space, 'PARTICIPANT').flatMap(({ userId }) => userId ?? []);
    const rows = participants.map((userId) => {
      const submitTime = asked.submissions.get(userId)?.submittedAt.toISOString() ?? null;
      const user = {
        ...pick(authorOf(state, space.id, userId), 'id', 'displayName', 'email', 'pictureUrl'),
        ...fateOf(state, userId),
      };
      return {
        isSubmit: submitTime !== null,
        submitTime,
        ...(asked.isAnonymous ? { nickname: nicknameIn(asked, userId) } : { user }),
      };
    });
    // Whoever has not answered an anonymous survey has no nickname there yet.
    const shown = asked.isAnonymous ? rows.filter(({ isSubmit }) => isSubmit) : rows;
    return {
      submitter: shown.slice(skip, skip + take),
      totalSubmitters: rows.filter(({ isSubmit }) => isSubmit).length,
      totalParticipants: participants.length,
    };
  },

  'PATCH /surveys/v3/:id/open': ({ state, me, now, ids }) => {
    const opened = ownSurvey(state, me, ids.id);
    const others = published(state, opened.spaceId);
    if (spaceOf(state, opened.spaceId).plan === 'BASIC' && others.length >= FREE_SURVEYS)
      refuse(400, { message: 'Not enough free survey count' });
    const index = Math.max(0, ...others.map((other) => other.index ?? 0)) + 1;
    Object.assign(opened, { status: 'PROCEEDING', index, openedAt: now, updatedAt: now });
    tellOfSurvey(state, opened);
    return surveyRecord(state, opened, me);
  },
  'PATCH /surveys/v3/:id/close': ({ state, me, now, ids }) =>
    void Object.assign(ownSurvey(state, me, ids.id), { status: 'CLOSED', closedAt: now, updatedAt: now }),
  'DELETE /surveys/v3/:id': ({ state, me, ids }) => {
    const gone = ownSurvey(state, me, ids.id);
    state.surveys = state.surveys.filter((other) => other !== gone);
  },
});
