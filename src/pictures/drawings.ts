import type { Drawing } from './types';

const files = require.context('./svg', false, /\.svg$/);

/** Runs the picture's module when it is first asked for. */
export const readDrawing = (name: string): Drawing => files(`./${name}.svg`);
