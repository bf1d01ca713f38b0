import { useState, type Dispatch, type SetStateAction } from 'react';

import { useBackgroundSource } from '../../../services/loading/useSource';
import { PolicyValue } from '../../../wire/limits';
import type { Completion } from './CompletionTabs';

/** Which members are listed, and how. */
export const firstMembers = {
  tab: 'all' as Completion,
  /** Counted from 1. */
  page: 1,
  /** So many rows a page. */
  limit: 10,
  /** A part of their name. */
  search: '',
};
type View = typeof firstMembers & Record<string, string | number | boolean | undefined>;

interface Wanted<Chosen extends View, Answer> {
  /** The content or quiz that they are to complete; missing until it is known. */
  of: number | undefined;
  /** Kept by whoever lives as long as it is to stay. */
  view: [Chosen, Dispatch<SetStateAction<Chosen>>];
  load: (view: Chosen, page: { skip: number; take: number; search: string }, signal: AbortSignal) => Promise<Answer>;
  countOf: (answer: Answer, tab: Completion) => number;
}

/** Who has completed something and who has not, a page at a time. */
export function useMemberPages<Chosen extends View, Answer extends object>(wanted: Wanted<Chosen, Answer>) {
  const { of, load, countOf } = wanted;
  const [view, setView] = wanted.view;
  /** Counts stand while the next rows load. */
  const [answer, setAnswer] = useState<Answer>();
  const pagesOf = (one: Answer) => Math.ceil(countOf(one, view.tab) / view.limit);

  const rows = useBackgroundSource<Answer>({
    of: of === undefined ? null : [of, ...Object.values(view)],
    load: (signal) => {
      const search = view.search.slice(0, PolicyValue.COMMON_SEARCH_MAX_LENGTH);
      return load(view, { skip: view.limit * (view.page - 1), take: view.limit, search }, signal);
    },
    onAnswer: (next) => {
      setAnswer(next);
      // Fewer members may have fewer pages.
      const last = Math.max(pagesOf(next), 1);
      if (view.page > last) setView((old) => ({ ...old, page: last }));
    },
  });
  const countIn = (tab: Completion) => (answer ? countOf(answer, tab) : 0);
  return {
    view,
    show: (part: Partial<Chosen>) => setView((old) => ({ ...old, ...part })),
    rows,
    answer,
    countOf: countIn,
    /** Why there may be no rows. */
    reason: view.search ? ('notFound' as const) : countIn('all') > 0 ? view.tab : 'all',
    pages: answer ? pagesOf(answer) : 0,
  };
}
