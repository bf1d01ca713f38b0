export { useAtom, useAtomValue } from 'jotai';
export { amend, upToDate } from './loaded';
export { store } from './store';

/** All state that more than one screen shares. Nothing of it outlives a restart. */
export * as StateAtoms from './atoms';
