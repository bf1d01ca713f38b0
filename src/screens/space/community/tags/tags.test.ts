import assert from 'node:assert/strict';
import { test } from 'node:test';

import { StateAtoms, store } from '../../../../state';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
import { learnTags } from './tags';

const { selectedSpaceInfo } = StateAtoms.SpacesAtom;

test('the open space learns the tags of its posts once, also when its record came without any', () => {
  const tagOf = (id: number) => ({ id, courseId: 7, categoryIndex: id, translations: [] });
  const [bees, trees] = [tagOf(1), tagOf(2)];
  store.set(selectedSpaceInfo, { id: 7 } as SpaceDetailDto);
  learnTags(7, []);
  learnTags(8, [trees]);
  learnTags(7, [bees, bees]);
  learnTags(7, [bees, trees]);
  assert.deepEqual(store.get(selectedSpaceInfo)?.categories, [bees, trees]);
});
