import { useEffect } from 'react';

import { orDone } from '../../../api/failures';
import { FileHelper } from '../../../services/files/FileHelper';
import type { PickedFile } from '../../../services/files/PickedFile';
import { orTell, type Excuse } from '../../../services/overlays/tell';
import { editRichText } from '../../../services/text/editRichText';
import { getDataFromQuill } from '../../../services/text/richText';
import { toRichText } from '../../../services/text/toRichText';
import { useLateAnswer } from '../../../services/writing/useLateAnswer';
import { store, useAtomValue } from '../../../state';
import {
  blankDraft,
  editsWithout,
  findComment,
  isBlank,
  settleEdits,
  withRefused,
  type AnyComment,
  type CommentDraft,
  type Draft,
} from './draft';
import { postOnce, type NewComment, type Thread } from './postOnce';
import { useIdentity, type Anonymity } from './useIdentity';

export interface Composing<One extends AnyComment> extends Thread<One> {
  anonymity: Anonymity;
  draft: Draft;
  excuse?: Excuse;
  /** Shows a new comment in the thread. */
  onSent: (comment?: One) => Promise<void> | void;
  /** Something was answered that had been sent before this screen opened. */
  onLateAnswer: () => void;
}

/**
 * The field under a thread, for new comments, answers and edits. What is sent leaves it at once, so that the next comment can be
 * written, and comes back when it is refused.
 */
export function useComposing<One extends AnyComment>(thread: Composing<One>) {
  const { draft, comments, requests, excuse, onSent } = thread;
  const { write, leave } = draft;
  const form = useAtomValue(draft.written);
  const sending = useAtomValue(draft.sending);
  const isSending = sending !== null;
  const answered = findComment(comments, form.answeredId);
  const edited = findComment(comments, form.editedId);

  const loadNickname = async () => (await requests.loadNickname()).data;
  const { identity, keepAnonymity, nicknameFor } = useIdentity(thread.anonymity, form, loadNickname);

  // Also when an edit that was refused comes back.
  useEffect(() => {
    if (comments) write((now) => settleEdits(now, comments));
  }, [comments, isSending, write]);

  useEffect(() => leave, [leave]);

  useLateAnswer(isSending, thread.onLateAnswer);

  async function post(sent: CommentDraft, folder?: string) {
    const nicknameId = await nicknameFor(sent);
    const comment: NewComment = {
      content: sent.text && toRichText(sent.text),
      nicknameId,
      replyToId: answered?.id,
      files: await FileHelper.uploadAttachments(sent.files, { home: folder, isAnonymous: nicknameId !== undefined }),
    };
    await onSent(await postOnce(comment, sent.files, thread));
  }
  /** Brings back what is refused. True when the service has it, and nothing else is written by then. */
  async function deliver(sent: CommentDraft, request: Promise<unknown>) {
    const isSent = await orTell(request, excuse);
    if (!isSent) write((now) => withRefused(now, sent));
    return isSent && isBlank(store.get(draft.written));
  }

  const oldText = edited && (sending?.edits[edited.id] ?? getDataFromQuill(edited.content).plainTexts);
  const textIn = (now: CommentDraft) => (edited ? (now.edits[edited.id] ?? oldText ?? '') : now.text);
  const text = textIn(form);
  return {
    answered,
    edited,
    text,
    files: form.files,
    isFilled: text.trim() !== '',
    isSending,
    /** Under what name the comment stands or will stand. */
    identity: edited ?? identity,
    setAnonymous: (isAnonymous: boolean) => write((now) => ({ ...now, isAnonymous })),
    setFiles: (change: (files: CommentDraft['files']) => CommentDraft['files']) =>
      write((now) => ({ ...keepAnonymity(now), files: change(now.files) })),
    setText: (typed: string) =>
      write((now) => {
        if (edited) {
          const others = editsWithout(now.edits, (id) => id === edited.id);
          return { ...now, edits: typed === oldText ? others : { ...others, [edited.id]: typed } };
        }
        return { ...keepAnonymity(now), text: typed };
      }),
    send: async () => {
      // A nervous finger taps twice.
      if (store.get(draft.sending)) return false;
      const now = store.get(draft.written);
      if (edited) {
        const { id, content } = edited;
        const words = textIn(now);
        const sent = { ...blankDraft, editedId: id, edits: { [id]: words } };
        draft.endEdit();
        // Whoever deletes the comment meanwhile wants its new words no more.
        return draft.send(() => deliver(sent, orDone(requests.edit(id, editRichText(content, words)))), sent);
      }
      const sent = { ...now, edits: {} };
      write((all) => ({ ...all, text: '', answeredId: undefined }));
      return draft.send(({ files }) => {
        // Pictures may have had to be made ready first.
        write((all) => ({ ...all, files: [] }));
        const whole = { ...sent, files };
        return deliver(whole, post(whole));
      }, sent);
    },
    /**
     * Sends files as a comment of their own, under the name that was chosen when the picker opened. What is typed stays, and so
     * does the comment that it answers.
     */
    sendFiles: async (pick: () => Promise<readonly PickedFile[]>, folder?: string) => {
      const sent = { ...blankDraft, isAnonymous: keepAnonymity(store.get(draft.written)).isAnonymous };
      const files = await pick();
      if (files.length === 0) return false;
      return draft.send(() => deliver(sent, post({ ...sent, files }, folder)), sent);
    },
  };
}
