export { DraggableList } from './DraggableList';
export type { DraggableListHandle } from './types';
