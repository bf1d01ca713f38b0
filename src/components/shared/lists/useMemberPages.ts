import { useState, type Dispatch, type SetStateAction } from 'react';

import { useBackgroundSource } from '../../../services/loading/useSource';
import type { Completion } from './CompletionTabs';

/** Which members are listed, and how. */
interface View {
  tab: Completion;
  /** Counted from 1. */
  page: number;
  /** So many rows a page. */
  limit: number;
  [more: string]: string | number | boolean | undefined;
}

interface Wanted<Chosen extends View, Answer> {
  /** The content or quiz that they are to complete; missing until it is known. */
  of: number | undefined;
  /** Kept by whoever lives as long as it is to stay. */
  view: [Chosen, Dispatch<SetStateAction<Chosen>>];
  load: (view: Chosen, signal: AbortSignal) => Promise<Answer>;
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
    load: (signal) => load(view, signal),
    onAnswer: (next) => {
      setAnswer(next);
      // Fewer members may have fewer pages.
      const last = Math.max(pagesOf(next), 1);
      if (view.page > last) setView((old) => ({ ...old, page: last }));
    },
  });
  return {
    view,
    show: (part: Partial<Chosen>) => setView((old) => ({ ...old, ...part })),
    rows,
    answer,
    countOf: (tab: Completion) => (answer ? countOf(answer, tab) : 0),
    pages: answer ? pagesOf(answer) : 0,
  };
}
