import { useState } from 'react';

import { ApiModule } from '../../../../api';
import type { Completion } from '../../../../components/shared/lists/CompletionTabs';
import { firstMembers, useMemberPages } from '../../../../components/shared/lists/useMemberPages';
import type { Language } from '../../../../wire/accounts';
import type { QuizAnswerSubmitQueryDto } from '../../../../wire/records/quizBodies';
import type { QuizAnswerSubmittersReadDto } from '../../../../wire/records/quizzes';

export type Column = 'name' | 'score';

const atFirst = {
  ...firstMembers,
  sort: 'name' as Column,
  isDescending: false,
  /** Whose order names follow once somebody has sorted them. */
  language: undefined as Language | undefined,
  hasAllMembers: false,
};

const queryOf = ({ sort, isDescending, language, tab, hasAllMembers }: typeof atFirst) =>
  ({
    sort,
    orderBy: isDescending ? 'DESC' : 'ASC',
    status: tab,
    language,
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
    load: async (view, page, signal) =>
      (await ApiModule.Quiz.GET_quiz_submit_list(quizId ?? 0, { ...page, ...queryOf(view) }, { signal })).data.data,
    countOf: (answer: QuizAnswerSubmittersReadDto, tab) => answer[counts[tab]] ?? 0,
  });

export type MemberTable = ReturnType<typeof useMemberTable>;
