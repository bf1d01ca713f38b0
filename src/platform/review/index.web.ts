import { recorded } from '../record';

export const askForReview = async () => recorded('review', 'ask');
