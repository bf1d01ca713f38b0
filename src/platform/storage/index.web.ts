import type { TextStore } from './types';

const browserStore = (prefix: string): TextStore => ({
  get: async (key) => localStorage.getItem(prefix + key),
  set: async (key, text) => localStorage.setItem(prefix + key, text),
  remove: async (key) => localStorage.removeItem(prefix + key),
});

export const storage = browserStore('');

/** A browser keeps nothing secret from its user; development only. */
export const secureStorage = browserStore('secure/');
