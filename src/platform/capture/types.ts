import type { RefObject } from 'react';
import type { View } from 'react-native';

import type { LocalFile } from '../files/types';

/** A drawn view as a PNG file. Android needs `collapsable={false}` on it, and nobody can capture what is transparent. */
export type CaptureView = (view: RefObject<View | null>) => Promise<LocalFile>;
