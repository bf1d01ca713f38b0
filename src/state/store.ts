import { createStore } from 'jotai';

/** The one store of all shared state. Screens subscribe to it; code outside screens reads and writes it directly. */
export const store = createStore();
