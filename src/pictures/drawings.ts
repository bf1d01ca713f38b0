import type { Drawing } from './types';

const files = require.context('./svg', false, /\.svg$/);

export const drawingNames = files.keys().map((path) => path.slice(2, -4));

/** Runs the picture's module when it is first asked for. */
export const readDrawing = (name: string): Drawing => files(`./${name}.svg`);
