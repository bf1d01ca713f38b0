import { StateAtoms, store } from '../../../state';
import type { PostFilter } from '../../../wire/posts';
import type { PostChip } from './chips';

const { SpacesAtom } = StateAtoms;

const filters = {
  pinned: 'pinned',
  resolveQuestion: 'question',
  notResolveQuestion: 'question',
  anonymousFeedback: 'feedback',
  notAnonymousFeedback: 'feedback',
  isTop: 'top',
} as const satisfies Record<string, PostFilter>;

/** Narrows the community's list to what a chip says. The number of a post is no kind. */
export function filterBy(chip: PostChip) {
  if (typeof chip === 'string') store.set(SpacesAtom.selectedPostFilter, filters[chip]);
  else if ('id' in chip) store.set(SpacesAtom.selectedTagFilter, [chip.id]);
}
