import { useEffect } from 'react';

import { isNotFound, orDone } from '../../../api/failures';
import { FileHelper } from '../../../services/files/FileHelper';
import type { PickedFile } from '../../../services/files/PickedFile';
import { orTell, type Excuse } from '../../../services/overlays/tell';
import { editRichText } from '../../../services/text/editRichText';
import { getDataFromQuill } from '../../../services/text/richText';
import { toRichText } from '../../../services/text/toRichText';
import { typedBehind } from '../../../services/text/typedBehind';
import { until } from '../../../services/unfinished';
import { useLateAnswer } from '../../../services/writing/useLateAnswer';
import { store, useAtomValue } from '../../../state';
import {
  blankDraft,
  editsWithout,
  findComment,
  isBlank,
  settleEdits,
  withoutSent,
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
  /** Shows a new comment in the thread. Only then does its text leave the field. */
  onSent: (comment?: One) => Promise<void> | void;
  /** Something was answered that had been sent before this screen opened. */
  onLateAnswer: () => void;
}

/** So long a letter may be on its way from the keyboard. */
const LETTER_MS = 100;

/** Takes what was sent out of the draft, and its words out of the field. */
async function takeOut(sent: CommentDraft, draft: Draft): Promise<void> {
  const textNow = () => store.get(draft.written).text;
  let seen = sent.text;
  const isPause = () => {
    const before = seen;
    seen = textNow();
    return seen === before;
  };
  // When words leave its field, a keyboard drops the Korean syllable that it is putting together.
  if (sent.text) await until(isPause);
  const old = textNow();
  draft.write((now) => withoutSent(now, sent));
  if (textNow() === old) return;
  await new Promise((resolve) => setTimeout(resolve, LETTER_MS));
  // React Native leaves a field as it is when a letter has just been written there: all of it comes back with that letter.
  if (typedBehind(old, textNow())) return takeOut(sent, draft);
  draft.write((now) => ({ ...now, isNext: false }));
}

/** The field under a thread, for new comments, answers and edits. What is written there stays until the service has it. */
export function useComposing<One extends AnyComment>(thread: Composing<One>) {
  const { draft, comments, requests, excuse, onSent } = thread;
  const { write, leave } = draft;
  const form = useAtomValue(draft.written);
  const isSending = useAtomValue(draft.sending) !== null;
  const answered = findComment(comments, form.answered?.id);
  const edited = findComment(comments, form.editedId);

  const loadNickname = async () => (await requests.loadNickname()).data;
  const { identity, keepAnonymity, nicknameFor } = useIdentity(thread.anonymity, form, loadNickname);

  useEffect(() => {
    if (comments) write((now) => settleEdits(now, comments));
  }, [comments, write]);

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
  /** Sends a part of the draft. True when the service has it, and nothing else is written by then. */
  const sendPart = (partOf: (now: CommentDraft) => CommentDraft, request: (part: CommentDraft) => Promise<unknown>) =>
    draft.send(async (written) => {
      const part = partOf(written);
      const isSent = await orTell(request(part), excuse);
      if (isSent) await takeOut(part, draft);
      else write((now) => withRefused(now, part));
      return isSent && isBlank(store.get(draft.written));
    });

  const oldText = edited && getDataFromQuill(edited.content).plainTexts;
  const text = edited ? (form.edits[edited.id] ?? oldText ?? '') : form.text;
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
        const sent = store.get(draft.sending)?.text ?? '';
        return { ...keepAnonymity(now), text: typed, isNext: now.isNext || typedBehind(sent, typed) === undefined };
      }),
    send: () => {
      if (edited)
        return sendPart(
          () => ({ ...blankDraft, edits: { [edited.id]: text } }),
          () => {
            const isForgotten = (error: unknown) => isNotFound(error) && !(edited.id in store.get(draft.written).edits);
            return orDone(requests.edit(edited.id, editRichText(edited.content, text)), isForgotten);
          },
        );
      const { isAnonymous } = store.get(draft.written);
      return sendPart(
        // Pictures may have to be made ready first. Whoever takes their own name meanwhile means the next comment.
        (now) => ({ ...now, isAnonymous: now.isAnonymous || isAnonymous, edits: {} }),
        (part) => post(part),
      );
    },
    /**
     * Sends files as a comment of their own, under the name that was chosen when the picker opened. What is typed stays, and so
     * does the comment that it answers.
     */
    sendFiles: async (pick: () => Promise<readonly PickedFile[]>, folder?: string) => {
      const { isAnonymous } = keepAnonymity(store.get(draft.written));
      const files = await pick();
      if (files.length === 0) return false;
      // Something else may have been sent while they were made ready.
      await until(() => !store.get(draft.sending));
      return sendPart(
        () => ({ ...blankDraft, isAnonymous, files }),
        (part) => post(part, folder),
      );
    },
  };
}
