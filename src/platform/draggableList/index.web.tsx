import { Suspense, use } from 'react';

import type { DraggableListProps } from './types';

export type { DraggableListHandle } from './types';

const load = () => import('./DraggableList');
let loading: ReturnType<typeof load> | undefined;
const loadOnce = () => (loading ??= load());

// `lazy` would forget what kind of rows it is.
function Loaded<Item>(props: DraggableListProps<Item>) {
  const { DraggableList: List } = use(loadOnce());
  return <List {...props} />;
}

/** Dragging is a large library, and is loaded with the first list that needs it. */
export const DraggableList = <Item,>(props: DraggableListProps<Item>) => (
  <Suspense fallback={null}>
    <Loaded {...props} />
  </Suspense>
);
