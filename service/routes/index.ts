import type { Handler } from '../route';
import * as groups from './groups';

/** Every request that the service answers; the files mirror the groups of src/api. */
export const allRoutes: Record<string, Handler> = Object.assign({}, ...Object.values(groups));
