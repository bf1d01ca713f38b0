import { useEffect } from 'react';

import { FileHelper } from '../../../services/files/FileHelper';
import type { PickedFile } from '../../../services/files/PickedFile';
import { orTell, type Excuse } from '../../../services/overlays/tell';
import { getDataFromQuill } from '../../../services/text/richText';
import { toRichText } from '../../../services/text/toRichText';
import { until } from '../../../services/unfinished';
import { useLateAnswer } from '../../../services/writing/useLateAnswer';
import { store, useAtomValue } from '../../../state';
import {
  blankDraft,
  editsWithout,
  findComment,
  isBlank,
  rescue,
  restOf,
  withRefused,
  type CommentDraft,
  type Draft,
  type AnyComment,
} from './draft';
import { postOnce, type NewComment, type Thread } from './postOnce';
import { useIdentity, type Anonymity } from './useIdentity';

export interface Composing<One extends AnyComment> extends Thread<One> {
  anonymity: Anonymity;
  draft: Draft;
  excuse?: Excuse;
  /** Shows what was sent from here. Until then it stands in the field. */
  onSent: (comment?: One) => Promise<void> | void;
  /** What was on its way when this screen opened has come to its end. */
  onMissed: () => void;
}

/** What somebody writes into a thread, under what name, and how it is sent. All of it stays until the service has it. */
export function useComposing<One extends AnyComment>(thread: Composing<One>) {
  const { draft, comments, requests, excuse, onSent } = thread;
  const { write, leave } = draft;
  const form = useAtomValue(draft.written);
  const isSending = useAtomValue(draft.sending) !== null;
  const answered = findComment(comments, form.answered?.id);
  const edited = findComment(comments, form.editedId);

  const loadNickname = async () => (await requests.loadNickname()).data;
  const { identity, remember, nicknameFor } = useIdentity(thread.anonymity, form, loadNickname);

  useEffect(() => {
    // What is gone by now takes no words along.
    if (comments) write((now) => rescue(now, comments));
  }, [comments, write]);

  useEffect(() => leave, [leave]);

  useLateAnswer(isSending, thread.onMissed);

  async function deliver(sent: CommentDraft, home?: string) {
    const nicknameId = await nicknameFor(sent);
    const comment: NewComment = {
      content: sent.text && toRichText(sent.text),
      nicknameId,
      replyToId: answered?.id,
      files: await FileHelper.uploadAttachments(sent.files, { home, isAnonymous: nicknameId !== undefined }),
    };
    await onSent(await postOnce(comment, sent.files, thread));
  }
  /** Sends a part of the draft, as it is by now. True when the service has it, and nothing has been written since. */
  const run = (partOf: (now: CommentDraft) => CommentDraft, work: (sent: CommentDraft) => Promise<unknown>) =>
    draft.send(async (now) => {
      const sent = partOf(now);
      const isSent = await orTell(work(sent), excuse);
      write((rest) => (isSent ? restOf : withRefused)(rest, sent));
      return isSent && isBlank(store.get(draft.written));
    });

  const before = edited && getDataFromQuill(edited.content).plainTexts;
  const text = edited ? (form.edits[edited.id] ?? before ?? '') : form.text;
  const isFilled = text.trim() !== '';
  return {
    answered,
    edited,
    text,
    files: form.files,
    isFilled,
    isSending,
    /** Of whoever writes here now. */
    identity: edited ?? identity,
    choose: (isAnonymous: boolean) => write((now) => ({ ...now, isAnonymous })),
    setFiles: (change: (files: CommentDraft['files']) => CommentDraft['files']) =>
      write((now) => ({ ...remember(now), files: change(now.files) })),
    setText: (typed: string) =>
      write((now) => {
        if (!edited) {
          const sent = store.get(draft.sending)?.text ?? '';
          return { ...remember(now), text: typed, isNext: now.isNext || !typed.startsWith(sent) };
        }
        const others = editsWithout(now.edits, (id) => id === edited.id);
        return { ...now, edits: typed === before ? others : { ...others, [edited.id]: typed } };
      }),
    send: () =>
      edited
        ? run(
            () => ({ ...blankDraft, edits: { [edited.id]: text } }),
            () => requests.edit(edited.id, toRichText(text)),
          )
        : run(
            (now) => ({ ...now, edits: {} }),
            (sent) => deliver(sent),
          ),
    /** A comment of its own; what is typed stays. */
    sendFiles: async (files: readonly PickedFile[], home?: string) => {
      // They may have been made ready while something else went out.
      await until(() => !store.get(draft.sending));
      return run(
        // What is typed still answers the same comment.
        (now) => ({ ...remember(now), text: '', files, answered: undefined, edits: {} }),
        (sent) => deliver(sent, home),
      );
    },
  };
}
