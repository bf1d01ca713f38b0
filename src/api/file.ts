import { apiRequest } from './request';

export const File = {
  /** Answers the address to which the file itself is then sent. */
  POST_files: (path: string, contentType: string) => apiRequest<string>('POST', '/files', { path, contentType }),
};
