import { change } from './get';

export const File = {
  /** Answers the address to which the file itself is then sent. */
  POST_files: (path: string, contentType: string) => change<string>('POST', '/files', { path, contentType }, 'string'),
};
