import { useAtomValue } from '../../state';
import type { Writing } from './writing';

/** What is written for a place, as a screen shows it. */
export const useWriting = <Form>(writing: Writing<Form>) => ({
  ...writing,
  form: useAtomValue(writing.written),
  isSending: useAtomValue(writing.isSending),
});
