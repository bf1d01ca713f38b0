import type { Handler } from '../route';
import { general } from './general';
import { user } from './user';

/** Every request that the service answers; the files mirror the groups of src/api. */
export const allRoutes: Record<string, Handler> = { ...general, ...user };
