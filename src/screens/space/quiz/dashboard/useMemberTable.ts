import { useState } from 'react';

import { ApiModule } from '../../../../api';
import type { Completion } from '../../../../components/shared/lists/CompletionTabs';
import { useBackgroundSource } from '../../../../services/loading/useSource';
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
export type TableView = typeof atFirst;

const queryOf = ({ page, limit, sort, isDescending, language, tab, search, hasAllMembers }: TableView) =>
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

export const countOf = (answer: QuizAnswerSubmittersReadDto, tab: Completion) => answer[counts[tab]] ?? 0;

/** Who has taken a quiz and who has not: one page of the members, as the service sorts and finds them. */
export function useMemberTable(quizId: number | undefined) {
  const [view, setView] = useState(atFirst);
  const change = (part: Partial<TableView>) => setView((old) => ({ ...old, ...part }));
  /** Counts stand while the next rows load. */
  const [answer, setAnswer] = useState<QuizAnswerSubmittersReadDto>();
  const pagesOf = (one: QuizAnswerSubmittersReadDto) => Math.ceil(countOf(one, view.tab) / view.limit);

  const query = queryOf(view);
  const rows = useBackgroundSource<QuizAnswerSubmittersReadDto>({
    of: quizId === undefined ? null : [quizId, ...Object.values(query)],
    load: async (signal) => (await ApiModule.Quiz.GET_quiz_submit_list(quizId ?? 0, query, { signal })).data.data,
    onAnswer: (next) => {
      setAnswer(next);
      // Fewer members may have fewer pages.
      const last = Math.max(pagesOf(next), 1);
      if (view.page > last) change({ page: last });
    },
  });
  return { view, change, rows, answer, pages: answer ? pagesOf(answer) : 0 };
}

export type MemberTable = ReturnType<typeof useMemberTable>;
