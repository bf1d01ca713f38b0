import { atom } from 'jotai';

import { store } from '../../state';
import { LectureType } from '../../wire/contents';
import type { ContentReadDto } from '../../wire/records/contents';

/** The scores of quizzes, by their contents, of which the list doesn't know yet: its next load may fail. */
export const takenQuizzes = atom<ReadonlyMap<number, number>>(new Map());

export const noteTaken = (contentId: number, score: number) =>
  store.set(takenQuizzes, (all) => new Map(all).set(contentId, score));

export function withScore(content: ContentReadDto, taken: ReadonlyMap<number, number>): ContentReadDto {
  const score = taken.get(content.id);
  if (score === undefined || content.lectureType !== LectureType.Quiz) return content;
  return { ...content, isComplete: true, score };
}
