export type LockOrientation = (orientation: 'portrait' | 'landscape') => void;
