import type { PostNPSInterviewQuery } from '../wire/records/interactions';
import { apiRequest } from './request';

/** How likely members are to recommend the service. These two resolve to the body itself. */
export const Nps = {
  GET_users_isAbleNPS: async () => (await apiRequest('GET', '/users/isAbleNps')).data,
  POST_posts_nps: async (body: PostNPSInterviewQuery) => (await apiRequest('POST', '/posts/nps', body)).data,
};
