import type { LectureStatus, LectureType } from '../wire/contents';
import { keyedAtom } from './keyedAtom';

export interface ContentsFilter {
  sectionId: number;
  type?: LectureType;
  status?: LectureStatus;
  inProgress?: true;
}

export const ScreenAtom = {
  /** How the video player has locked the screen. */
  orientation: keyedAtom<'portrait' | 'landscape-right'>('orientation', 'portrait'),
  /** The coursework filter last applied. */
  contentsFilterAtom: keyedAtom<ContentsFilter | null>('contentsFilterAtom', null),
  /** The last move between contents; "prev" turns the back swipe round. */
  navigationGestureDirectionAtom: keyedAtom<'next' | 'prev' | null>('navigationGestureDirectionAtom', null),
};
