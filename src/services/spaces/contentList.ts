import { atom } from 'jotai';

import { amend, store } from '../../state';
import type { ContentReadDto } from '../../wire/records/contents';

/** The contents that the coursework tab lists. */
export const contentList = atom<ContentReadDto[] | null>(null);

/** The content that was saved last on this phone. Where it is open or listed, it is loaded anew. */
export const lastSaved = atom<Pick<ContentReadDto, 'id'> | null>(null);

/** What has been done to a content shows in the list at once; null takes it out. */
export const amendContent = (id: number, alter: (content: ContentReadDto) => ContentReadDto | null) =>
  amend(contentList, (all) => all.flatMap((one) => (one.id === id ? (alter(one) ?? []) : [one])));

export function noteSaved({ id, title }: { id: number; title?: string | null }) {
  store.set(lastSaved, { id });
  amendContent(id, (content) => ({ ...content, title: title ?? '' }));
}

export const noteTaken = (quizId: number, score: number) =>
  amendContent(quizId, (quiz) => ({ ...quiz, isComplete: true, score }));
