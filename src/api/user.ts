import type { CurrentUserDto } from '../wire/records/users';
import { apiRequest } from './request';

export const User = {
  GET_current_user: () => apiRequest<CurrentUserDto>('GET', '/users/current'),
};
