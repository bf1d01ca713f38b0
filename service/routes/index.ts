import type { Handler } from '../route';
import { user } from './user';

/** Every request that the service answers; the files mirror the groups of src/api. */
export const allRoutes: Record<string, Handler> = { ...user };
