import { remembering } from '../../platform/remembering';
import { PolicyValue } from '../../wire/limits';
import { MOST_LINKS, saysWhere, type LinkedWords } from './findLinks';

/** Anybody may have written it, with whatever program: nothing in it is certain. */
export interface Op {
  insert?: unknown;
  attributes?: Record<string, unknown> | null;
}

/** What a stored text holds, sorted by how it is drawn. */
export interface QuillTexts {
  readonly plainTexts: string;
  /** The lines of all code blocks, joined by line breaks. */
  readonly codeTexts: string;
  readonly formulaTexts: readonly string[];
  readonly videoTexts: readonly string[];
  /** The words in `plainTexts` that lead somewhere, and don't say where. */
  readonly linkedWords?: readonly LinkedWords[];
  /** The address with which the text begins. */
  readonly firstLink?: string;
}

const plain = (text: string): QuillTexts => ({ plainTexts: text, codeTexts: '', formulaTexts: [], videoTexts: [] });

const read = remembering(1000, (content) => {
  const ops = operationsOf(content);
  return ops ? sort(fixDeltaOps(ops)) : plain(content);
});

/** Reads a stored text: the JSON of a delta, or plain text. The same text gives the same object. */
export const getDataFromQuill = (content: string | null | undefined): QuillTexts =>
  read(typeof content === 'string' ? content : '');

export function operationsOf(content: string): Op[] | undefined {
  if (!content.includes('"ops"')) return undefined;
  try {
    const delta: { ops?: Op[] } | null = JSON.parse(content);
    return Array.isArray(delta?.ops) ? delta.ops : undefined;
  } catch {
    return undefined;
  }
}

/** A code block is marked on the line break behind each of its lines. */
const endsCodeLine = (op: Op | null | undefined) => op?.attributes?.['code-block'] === true;

/** The text before a mark may begin with ordinary lines: gives the code line an operation of its own. */
function fixDeltaOps(ops: readonly (Op | null)[]): Op[] {
  return ops.flatMap((op, place) => {
    if (!op) return [];
    if (typeof op.insert !== 'string' || !endsCodeLine(ops[place + 1])) return [op];
    const end = op.insert.lastIndexOf('\n');
    return end < 0 ? [op] : [{ insert: op.insert.slice(0, end) }, { insert: op.insert.slice(end + 1) }];
  });
}

const textOf = (embed: unknown) => (typeof embed === 'string' ? embed.slice(0, LONGEST_EMBED) : '');

/** More than anybody writes, and no more than a cheap phone draws at once. What goes beyond stands there as it was written. */
const MOST_VIDEOS = 10;
/** Of formulas, in letters: each takes about as long as so many more than it has. */
const [MOST_WORK, EACH_FORMULA] = [2000, 30];
/** To the service a formula or a video is one letter, however long it is. */
const LONGEST_EMBED = 2000;

function sort(ops: readonly Op[]): QuillTexts {
  const code: string[] = [];
  const formulaTexts: string[] = [];
  const videoTexts: string[] = [];
  const linkedWords: LinkedWords[] = [];
  let text = '';
  let work = 0;
  const leaveWritten = (words: string) => {
    if (text.length < PolicyValue.LECTURE_CHAT_CONTENT_MAX_LENGTH) text += ` ${words} `;
  };
  for (const [place, { insert, attributes }] of ops.entries()) {
    if (typeof insert === 'string') {
      if (insert && endsCodeLine(ops[place + 1])) code.push(insert);
      else {
        text += insert;
        const url = attributes?.link;
        const isLink = typeof url === 'string' && /^https?:/i.test(url) && linkedWords.length < MOST_LINKS;
        if (isLink && insert.trim() && !saysWhere(insert, url))
          linkedWords.push({ text: insert.trim(), url, at: text.trimStart().length - insert.trimStart().length });
      }
    } else if (typeof insert === 'object' && insert) {
      const formula = 'formula' in insert && textOf(insert.formula);
      if (formula) {
        work += EACH_FORMULA + formula.length;
        if (work <= MOST_WORK) formulaTexts.push(formula);
        else leaveWritten(formula);
      }
      const video = 'video' in insert && textOf(insert.video);
      if (video) {
        if (videoTexts.length < MOST_VIDEOS) videoTexts.push(video);
        else leaveWritten(video);
      }
    }
  }
  const link = ops[0]?.attributes?.link;
  return {
    plainTexts: text.trim(),
    codeTexts: code.join('\n'),
    formulaTexts,
    videoTexts,
    ...(linkedWords.length > 0 && { linkedWords }),
    ...(typeof link === 'string' && { firstLink: link }),
  };
}
