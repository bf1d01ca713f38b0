import type { MailContactDto } from '../wire/records/mails';
import { apiRequest } from './request';

export const Mail = {
  POST_mails: (body: MailContactDto) => apiRequest('POST', '/mails/contact', body),
};
