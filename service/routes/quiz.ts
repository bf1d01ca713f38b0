import { ContentNotFound } from '../../src/wire/errorCodes';
import {
  QuizAnswersCreateDto,
  QuizAnswerSubmitQueryDto,
  QuizAnswerSubmitResultQueryDto,
  QuizUpdateDto,
} from '../../src/wire/records/quizBodies';
import type { QuizAnswerSubmittersReadDto, QuizSubmitterDto } from '../../src/wire/records/quizzes';
import { done, pick } from '../answers';
import { refuse } from '../refusal';
import { routes } from '../route';
import { changeableContent, contentOf } from '../school/contents';
import { spaceOf } from '../school/members';
import { membersOf } from '../school/membership';
import { edit, resultFor, resultOf, submit } from '../school/quizzes';
import type { Account, State } from '../state';
import { authorOf, fateOf } from '../views/authors';

/** A quiz has the number of its content. */
function quizOf(state: State, me: Account, id: number) {
  const content = contentOf(state, me, id);
  return { content, quiz: content.quiz ?? refuse(404, ContentNotFound) };
}

export const quiz = routes({
  'PATCH /v1/quiz/:id': ({ state, me, ids, body }) => {
    const { content, quiz: edited } = quizOf(state, me, ids.id);
    edit(state, changeableContent(state, me, content.id), edited, body(QuizUpdateDto));
  },
  'POST /v1/quiz/:id/answer': ({ state, me, now, ids, body }) => {
    const { content, quiz: answered } = quizOf(state, me, ids.id);
    const result = submit(content, answered, me, now, body(QuizAnswersCreateDto));
    return done(pick(result, 'score', 'totalScore', 'completedAt'));
  },
  'GET /v1/quiz/:id/answer/submit-result': ({ state, me, ids, query }) => {
    const userId = Number(query(QuizAnswerSubmitResultQueryDto).userId);
    if (userId !== me.id) changeableContent(state, me, ids.id);
    return done(resultFor(quizOf(state, me, ids.id).quiz, userId));
  },
  'GET /v1/quiz/:id/answer/submit': ({ state, me, ids, query }) => {
    changeableContent(state, me, ids.id);
    const { content, quiz: answered } = quizOf(state, me, ids.id);
    const {
      take = 10,
      skip = 0,
      search = '',
      sort,
      orderBy,
      status,
      showParticipantsOnly,
    } = query(QuizAnswerSubmitQueryDto);
    const space = spaceOf(state, content.spaceId);
    const submitters = (permission?: string) =>
      membersOf(space, permission).map(({ userId = 0 }): QuizSubmitterDto => {
        const author = authorOf(state, space.id, userId);
        const result = resultOf(answered, userId);
        return {
          user: { ...author, ...fateOf(state, userId), profile: pick(author, 'pictureUrl') },
          score: result?.score ?? null,
          completedAt: result?.completedAt ?? null,
        };
      });
    const participants = submitters('PARTICIPANT');
    const all = showParticipantsOnly ? participants : submitters();
    const hasSubmitted = ({ completedAt }: QuizSubmitterDto) => completedAt !== null;
    const found = all.filter(({ user }) => user.displayName.toLowerCase().includes(search.toLowerCase()));
    const wanted = found
      .filter((one) => !status || status === 'all' || hasSubmitted(one) === (status === 'complete'))
      .sort((a, b) =>
        sort === 'score' ? (a.score ?? -1) - (b.score ?? -1) : a.user.displayName.localeCompare(b.user.displayName),
      );
    const submitted = participants.filter(hasSubmitted).length;
    return done<QuizAnswerSubmittersReadDto>({
      items: (orderBy === 'DESC' ? wanted.toReversed() : wanted).slice(skip, skip + take),
      totalItemCount: found.length,
      totalSubmitCount: found.filter(hasSubmitted).length,
      totalNoSubmitCount: found.filter((one) => !hasSubmitted(one)).length,
      participantCount: participants.length,
      participantSubmitCount: submitted,
      participantSubmitPercentage: participants.length ? Math.round((100 * submitted) / participants.length) : 0,
    });
  },
});
