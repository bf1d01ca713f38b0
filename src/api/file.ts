import { send } from './get';

export const File = {
  /** Answers the address to which the file itself is then sent. */
  POST_files: (path: string, contentType: string) => send<string>('POST', '/files', { path, contentType }, 'string'),
};
