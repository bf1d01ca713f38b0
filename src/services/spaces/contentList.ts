import { atom } from 'jotai';

import { amend, store } from '../../state';
import type { ContentReadDto } from '../../wire/records/contents';

/** The contents that the coursework tab lists. */
export const contentList = atom<ContentReadDto[] | null>(null);

/** The content that was saved last on this phone. Where it is open or listed, it is loaded anew. */
export const lastSaved = atom<Pick<ContentReadDto, 'id'> | null>(null);

export function noteSaved({ id, title }: { id: number; title?: string | null }) {
  store.set(lastSaved, { id });
  amend(contentList, (all) => all.map((one) => (one.id === id ? { ...one, title: title ?? '' } : one)));
}

export const noteTaken = (quizId: number, score: number) =>
  amend(contentList, (all) => all.map((one) => (one.id === quizId ? { ...one, isComplete: true, score } : one)));
