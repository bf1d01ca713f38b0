import { atom } from 'jotai';

import type { PickedFile } from '../../../services/files/PickedFile';
import { getDataFromQuill } from '../../../services/text/richText';
import { atPlaces, createWriting, type Writing } from '../../../services/writing/writing';
import { store } from '../../../state';
import type { AnonymousNickname } from '../../../wire/records/authors';
import type { QuillDeltaText } from '../../../wire/records/richText';

/** A comment, wherever it stands. */
export interface AnyComment {
  id: number;
  content: QuillDeltaText;
  /** The service may keep back who has written an anonymous one. */
  author: { id: number } | null;
  isAnonymous: boolean;
  nickname?: AnonymousNickname | null;
  attachments?: readonly { url: string }[] | null;
  deletedAt?: string | null;
}

/** What somebody writes into a thread. */
export interface CommentDraft {
  text: string;
  files: readonly PickedFile[];
  /** The first comment is on its way, and the field holds the next one already: nothing of the first. */
  isNext?: boolean;
  isAnonymous: boolean;
  /** Another object is another answer, also to the same comment. */
  answered?: { id: number };
  /** The own comment that is written anew; the new one waits. */
  editedId?: number;
  /** The new words of own comments. */
  edits: Readonly<Record<number, string>>;
}

export const blankDraft: CommentDraft = { text: '', files: [], isAnonymous: false, edits: {} };

/** What has been deleted is not found, though the thread may still show where it stood. */
export const findComment = <One extends Pick<AnyComment, 'id' | 'deletedAt'>>(
  comments: readonly One[] | undefined,
  id?: number,
) => comments?.find((comment) => comment.id === id && !comment.deletedAt);

export const editsWithout = (edits: CommentDraft['edits'], isOut: (id: number) => boolean): CommentDraft['edits'] =>
  Object.fromEntries(Object.entries(edits).filter(([id]) => !isOut(Number(id))));

/** What has been written since, once the service has what was sent. */
export function restOf(now: CommentDraft, sent: CommentDraft): CommentDraft {
  const isSent = (id: number) => id in sent.edits && (now.edits[id] ?? sent.edits[id]) === sent.edits[id];
  return {
    ...now,
    text: now.isNext ? now.text : now.text.slice(sent.text.length),
    isNext: false,
    files: now.files.filter((file) => !sent.files.includes(file)),
    answered: now.answered === sent.answered ? undefined : now.answered,
    editedId: now.editedId && isSent(now.editedId) ? undefined : now.editedId,
    edits: editsWithout(now.edits, isSent),
  };
}

/** What was refused stands before what has been written since. */
export const withRefused = (now: CommentDraft, sent: CommentDraft): CommentDraft =>
  now.isNext ? { ...now, isNext: false, text: [sent.text, now.text].filter(Boolean).join('\n') } : now;

/**
 * Somebody writes a comment anew, and the thread changes meanwhile. Where the comment has gone, its new words become those of a
 * new one; where it says them already, they have arrived though nobody heard of it.
 */
export function rescue(draft: CommentDraft, comments: readonly AnyComment[]): CommentDraft {
  const { text, edits, editedId } = draft;
  const isGone = (id: number) => !findComment(comments, id);
  const isOver = (id: number) => {
    const comment = findComment(comments, id);
    return !comment || getDataFromQuill(comment.content).plainTexts === edits[id];
  };
  const ids = Object.keys(edits).map(Number);
  if (![editedId ?? [], ids].flat().some(isOver)) return draft;
  return {
    ...draft,
    text: [text, ...ids.filter(isGone).map((id) => edits[id])].filter(Boolean).join('\n'),
    editedId: editedId && isOver(editedId) ? undefined : editedId,
    edits: editsWithout(edits, isOver),
  };
}

export const isBlank = ({ text, files, edits }: CommentDraft) =>
  text.trim() === '' && files.length === 0 && Object.keys(edits).length === 0;

/** What is written into the threads of one kind, for each of them. */
export const createDrafts = () =>
  atPlaces(() => {
    const writing = createWriting<CommentDraft>(blankDraft, isBlank);
    return {
      ...writing,
      isAnswering: atom((get) => get(writing.written).answered !== undefined),
      /** Without an id the answer becomes a comment like others. */
      answer: (id?: number) =>
        writing.write((now) => ({ ...now, answered: id ? { id } : undefined, editedId: undefined })),
      edit: ({ id, isAnonymous }: AnyComment) =>
        // Who has been unknown here stays so until they say otherwise.
        writing.write((now) => ({ ...now, editedId: id, isAnonymous: now.isAnonymous || isAnonymous })),
      giveUpEdit: () =>
        writing.write(({ editedId, edits, ...now }) => ({
          ...now,
          edits: editsWithout(edits, (id) => id === editedId),
        })),
      /** What was written for this place when it had another name. */
      adopt: (other: Writing<CommentDraft>) => {
        const words = store.get(other.written);
        if (isBlank(words) || !isBlank(store.get(writing.written))) return;
        writing.write(() => words);
        other.write(() => blankDraft);
      },
      /** Whoever comes back without having written anything begins anew. */
      leave: () =>
        writing.write((now) => {
          if (isBlank(now)) return blankDraft;
          const { editedId, edits } = now;
          return editedId === undefined || editedId in edits ? now : { ...now, editedId: undefined };
        }),
    };
  });

export type Draft = ReturnType<ReturnType<typeof createDrafts>>;
