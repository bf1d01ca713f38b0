import { atom } from 'jotai';

import type { PickedFile } from '../../../services/files/PickedFile';
import { getDataFromQuill } from '../../../services/text/richText';
import { typedBehind } from '../../../services/text/typedBehind';
import { createWriting, type Writing } from '../../../services/writing/writing';
import { store } from '../../../state';
import { onePerKey } from '../../../state/onePerKey';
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
  /** While a comment is being sent it stands here still, with what was typed after it; it goes once the service has it. */
  text: string;
  /** `text` is that of the next comment only: the one that is being sent was replaced. */
  isNext?: boolean;
  files: readonly PickedFile[];
  isAnonymous: boolean;
  /** The comment that is answered. Each answer has an object of its own, also the second one to the same comment. */
  answered?: { id: number };
  /** The own comment that is edited; `text` waits meanwhile. */
  editedId?: number;
  /** The new words of own comments, by the ids of these. */
  edits: Readonly<Record<number, string>>;
}

export const blankDraft: CommentDraft = { text: '', files: [], isAnonymous: false, edits: {} };

/** A deleted comment counts as missing, though the thread may still show a trace of it. */
export const findComment = <One extends Pick<AnyComment, 'id' | 'deletedAt'>>(
  comments: readonly One[] | undefined,
  id?: number,
) => comments?.find((comment) => comment.id === id && !comment.deletedAt);

export const editsWithout = (edits: CommentDraft['edits'], isOut: (id: number) => boolean): CommentDraft['edits'] =>
  Object.fromEntries(Object.entries(edits).filter(([id]) => !isOut(Number(id))));

/** The draft once the service has what was sent: only what was written since. */
export function withoutSent(now: CommentDraft, sent: CommentDraft): CommentDraft {
  const isSent = (id: number) => id in sent.edits && (now.edits[id] ?? sent.edits[id]) === sent.edits[id];
  return {
    ...now,
    text: (now.isNext ? undefined : typedBehind(sent.text, now.text)) ?? now.text,
    isNext: false,
    files: now.files.filter((file) => !sent.files.includes(file)),
    answered: now.answered === sent.answered ? undefined : now.answered,
    editedId: now.editedId && isSent(now.editedId) ? undefined : now.editedId,
    edits: editsWithout(now.edits, isSent),
  };
}

/**
 * The draft once the service has refused what was sent: it stands before the next comment. Whoever sent it anonymously stays so,
 * whatever name they have chosen since.
 */
export const withRefused = (now: CommentDraft, sent: CommentDraft): CommentDraft => ({
  ...now,
  isNext: false,
  isAnonymous: now.isAnonymous || sent.isAnonymous,
  text: now.isNext ? [sent.text, now.text].filter(Boolean).join('\n') : now.text,
});

/**
 * Ends the edits of comments that have been deleted, and of those that say the new words already, such as after a lost answer.
 * New words for a deleted comment become those of a new one.
 */
export function settleEdits(draft: CommentDraft, comments: readonly AnyComment[]): CommentDraft {
  const { text, edits, editedId } = draft;
  const isDeleted = (id: number) => !findComment(comments, id);
  const isOver = (id: number) => {
    const comment = findComment(comments, id);
    return !comment || getDataFromQuill(comment.content).plainTexts === edits[id];
  };
  const ids = Object.keys(edits).map(Number);
  if (![editedId ?? [], ids].flat().some(isOver)) return draft;
  return {
    ...draft,
    text: [text, ...ids.filter(isDeleted).map((id) => edits[id])].filter(Boolean).join('\n'),
    editedId: editedId && isOver(editedId) ? undefined : editedId,
    edits: editsWithout(edits, isOver),
  };
}

export const isBlank = ({ text, files, edits }: CommentDraft) =>
  text.trim() === '' && files.length === 0 && Object.keys(edits).length === 0;

/** The drafts of all threads of one kind, by keys such as "post 12". */
export const createDrafts = () =>
  onePerKey(() => {
    const writing = createWriting<CommentDraft>(blankDraft, isBlank);
    return {
      ...writing,
      isAnswering: atom((get) => get(writing.written).answered !== undefined),
      /** Without an id the answer becomes a comment like others. */
      answer: (id?: number) =>
        writing.write((now) => ({ ...now, answered: id ? { id } : undefined, editedId: undefined })),
      /** After an anonymous comment was edited, the next one is anonymous too, until its writer chooses otherwise. */
      edit: ({ id, isAnonymous }: AnyComment) =>
        writing.write((now) => ({ ...now, editedId: id, isAnonymous: now.isAnonymous || isAnonymous })),
      giveUpEdit: () =>
        writing.write(({ editedId, edits, ...now }) => ({
          ...now,
          edits: editsWithout(edits, (id) => id === editedId),
        })),
      /** Whoever deletes a comment while its new words are on their way wants neither. */
      forgetSent: (id: number) => {
        if (id in (store.get(writing.sending)?.edits ?? {}))
          writing.write((now) => ({ ...now, edits: editsWithout(now.edits, (one) => one === id) }));
      },
      /** Takes over what was written for the same thread while it had another key. */
      adopt: (other: Writing<CommentDraft>) => {
        const words = store.get(other.written);
        if (isBlank(words) || !isBlank(store.get(writing.written))) return;
        writing.write(() => words);
        other.write(() => blankDraft);
      },
      /** For a screen that closes: choices such as the answered comment are forgotten where nothing was written. */
      leave: () =>
        writing.write((now) => {
          // What is on its way may be refused, and stands here then.
          if (isBlank(now) && !store.get(writing.sending)) return blankDraft;
          const { editedId, edits } = now;
          return editedId === undefined || editedId in edits ? now : { ...now, editedId: undefined };
        }),
    };
  });

export type Draft = ReturnType<ReturnType<typeof createDrafts>>;
