import { memo, useMemo } from 'react';

import { SpaceListItem } from '../../../components/shared/posts/SpaceListItem';
import { StateAtoms, store } from '../../../state';
import type { News } from './useNews';

const { SpacesAtom } = StateAtoms;

/** What one may do with a post hangs on the part that one plays in its space, and in no other. */
const enterSpace = (spaceId: number) =>
  store.set(SpacesAtom.selectedSpace, store.get(SpacesAtom.state)?.find(({ id }) => id === spaceId) ?? null);

export const NewsRow = memo(function NewsRow({ news: { post, course } }: { news: News }) {
  const delegate = useMemo(() => ({ additionalOnPressAction: () => enterSpace(course.id) }), [course.id]);
  return <SpaceListItem dataSource={post} courseData={course} delegate={delegate} />;
});
