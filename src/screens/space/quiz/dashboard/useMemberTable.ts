import { useState } from 'react';

import { ApiModule } from '../../../../api';
import type { Completion } from '../../../../components/shared/lists/CompletionTabs';
import { useMemberPages } from '../../../../components/shared/lists/useMemberPages';
import type { Language } from '../../../../wire/accounts';
import { PolicyValue } from '../../../../wire/limits';
import type { QuizAnswerSubmitQueryDto } from '../../../../wire/records/quizBodies';
import type { QuizAnswerSubmittersReadDto } from '../../../../wire/records/quizzes';

export type Column = 'name' | 'score';

const atFirst = {
  page: 1,
  limit: 10,
  sort: 'name' as Column,
  isDescending: false,
  /** Whose order names follow once somebody has sorted them. */
  language: undefined as Language | undefined,
  tab: 'all' as Completion,
  search: '',
  hasAllMembers: false,
};

const queryOf = ({ page, limit, sort, isDescending, language, tab, search, hasAllMembers }: typeof atFirst) =>
  ({
    skip: limit * (page - 1),
    take: limit,
    sort,
    orderBy: isDescending ? 'DESC' : 'ASC',
    status: tab,
    language,
    search: search.slice(0, PolicyValue.COMMON_SEARCH_MAX_LENGTH),
    showParticipantsOnly: !hasAllMembers,
  }) satisfies QuizAnswerSubmitQueryDto;

const counts = {
  all: 'totalItemCount',
  incomplete: 'totalNoSubmitCount',
  complete: 'totalSubmitCount',
} as const satisfies Record<Completion, keyof QuizAnswerSubmittersReadDto>;

/** Who has taken a quiz and who has not: one page of the members, as the service sorts and finds them. */
export const useMemberTable = (quizId: number | undefined) =>
  useMemberPages({
    of: quizId,
    view: useState(atFirst),
    load: async (view, signal) =>
      (await ApiModule.Quiz.GET_quiz_submit_list(quizId ?? 0, queryOf(view), { signal })).data.data,
    countOf: (answer: QuizAnswerSubmittersReadDto, tab) => answer[counts[tab]] ?? 0,
  });

export type MemberTable = ReturnType<typeof useMemberTable>;
