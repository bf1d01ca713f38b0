import { atom } from 'jotai';

import { amend } from '../../state';
import type { ContentReadDto } from '../../wire/records/contents';

/** The contents that the coursework tab lists. */
export const contentList = atom<ContentReadDto[] | null>(null);

export const noteTaken = (quizId: number, score: number) =>
  amend(contentList, (all) => all.map((one) => (one.id === quizId ? { ...one, isComplete: true, score } : one)));
