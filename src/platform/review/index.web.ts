import { recorded } from '../record';
import type { Review } from './types';

export const review: Review = {
  isAvailable: async () => true,
  ask: async () => recorded('review', 'ask'),
};
