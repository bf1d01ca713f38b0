import type { Handler } from '../route';
import { auth } from './auth';
import { file } from './file';
import { general } from './general';
import { institute } from './institute';
import { space } from './space';
import { user } from './user';

/** Every request that the service answers; the files mirror the groups of src/api. */
export const allRoutes: Record<string, Handler> = { ...auth, ...file, ...general, ...institute, ...space, ...user };
