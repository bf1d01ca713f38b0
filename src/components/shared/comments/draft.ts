import { atom } from 'jotai';

import type { PickedFile } from '../../../services/files/PickedFile';
import { getDataFromQuill } from '../../../services/text/richText';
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
  text: string;
  files: readonly PickedFile[];
  isAnonymous: boolean;
  /** The comment that is answered. */
  answeredId?: number;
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

/**
 * The draft once the service has refused what was sent: that stands before what has been written since, and all of it is anonymous
 * if either was. An edit goes on only where nothing else is written; otherwise its words wait until that comment is edited again.
 */
export const withRefused = (now: CommentDraft, sent: CommentDraft): CommentDraft => ({
  text: [sent.text, now.text].filter(Boolean).join('\n'),
  files: [...sent.files, ...now.files],
  isAnonymous: now.isAnonymous || sent.isAnonymous,
  answeredId: now.answeredId ?? sent.answeredId,
  editedId: now.editedId ?? (now.text ? undefined : sent.editedId),
  edits: { ...sent.edits, ...now.edits },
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
      isAnswering: atom((get) => get(writing.written).answeredId !== undefined),
      /** Without an id the answer becomes a comment like others. */
      answer: (id?: number) => writing.write((now) => ({ ...now, answeredId: id, editedId: undefined })),
      /** After an anonymous comment was edited, the next one is anonymous too, until its writer chooses otherwise. */
      edit: ({ id, isAnonymous }: AnyComment) =>
        writing.write((now) => ({ ...now, editedId: id, isAnonymous: now.isAnonymous || isAnonymous })),
      endEdit: () =>
        writing.write(({ editedId, edits, ...now }) => ({
          ...now,
          edits: editsWithout(edits, (id) => id === editedId),
        })),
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
          if (isBlank(now)) return blankDraft;
          const { editedId, edits } = now;
          return editedId === undefined || editedId in edits ? now : { ...now, editedId: undefined };
        }),
    };
  });

export type Draft = ReturnType<ReturnType<typeof createDrafts>>;
