import { storedFileName } from '../../../services/files/fileFacts';
import { getDataFromQuill } from '../../../services/text/richText';

interface Quoted {
  content: string;
  attachments?: readonly { url: string }[] | null;
}

/** A comment in one line: the name of its first file, else the beginning of its text. */
export function quotedLine({ content, attachments }: Quoted) {
  const [file] = attachments ?? [];
  return file ? storedFileName(file.url) : wordsOf(content);
}

function wordsOf(content: string) {
  const { plainTexts, formulaTexts, codeTexts } = getDataFromQuill(content);
  return (plainTexts || formulaTexts[0] || codeTexts).replace(/\s*\n\s*/g, ' ');
}

/** Whoever sends only files from a computer sends an empty line with them, which is no text to show. */
export const isWordless = ({ content, attachments }: Quoted) => Boolean(attachments?.length) && wordsOf(content) === '';
