import { useEffect, useRef } from 'react';

import { FileHelper } from '../../../services/files/FileHelper';
import type { PickedFile } from '../../../services/files/PickedFile';
import { orTell, type Excuse } from '../../../services/overlays/tell';
import { getDataFromQuill } from '../../../services/text/richText';
import { toRichText } from '../../../services/text/toRichText';
import { hold, until } from '../../../services/unfinished';
import { useMissed } from '../../../services/writing/useMissed';
import { store, useAtomValue } from '../../../state';
import {
  blankDraft,
  editsWithout,
  findComment,
  rescue,
  restOf,
  type CommentDraft,
  type Draft,
  type AnyComment,
} from './draft';
import { postOnce, type NewComment, type Thread } from './postOnce';
import { useIdentity, type Hiding } from './useIdentity';

export interface Composing<One extends AnyComment> extends Thread<One>, Hiding {
  draft: Draft;
  excuse?: Excuse;
  /** Runs when what was sent from here is there. */
  onSent: (comment?: One) => void;
  /** What was on its way when this screen opened has come to its end. */
  onMissed: () => void;
}

/** What somebody writes into a thread, under what name, and how it is sent. All of it stays until the service has it. */
export function useComposing<One extends AnyComment>(thread: Composing<One>) {
  const { draft, comments, requests, excuse, onSent } = thread;
  const { write, leave } = draft;
  const form = useAtomValue(draft.written);
  const isSending = useAtomValue(draft.sending) !== null;
  const answered = findComment(comments, form.answeredId);
  const edited = findComment(comments, form.editedId);

  const loadNickname = async () => (await requests.loadNickname()).data;
  const { identity, remember, nicknameFor } = useIdentity(thread, form, loadNickname);

  /** The thread doesn't have the last comment yet. */
  const isBehind = useRef(false);
  useEffect(() => {
    if (!comments) return;
    isBehind.current = false;
    // What is gone by now takes no words along.
    write((now) => rescue(now, comments));
  }, [comments, write]);

  useEffect(() => leave, [leave]);

  useMissed(isSending, thread.onMissed);

  async function deliver(words: object, sent: CommentDraft, home?: string) {
    const nicknameId = await nicknameFor(sent);
    const comment: NewComment = {
      content: sent.text && toRichText(sent.text),
      nicknameId,
      replyToId: answered?.id,
      files: await FileHelper.uploadAttachments(sent.files, { home, isAnonymous: nicknameId !== undefined }),
    };
    const known = isBehind.current ? { ...thread, comments: undefined } : thread;
    isBehind.current = true;
    onSent(await postOnce(words, comment, known));
  }
  /** Sends a part of the draft, as it is by now. True when the service has it. */
  const run = (
    partOf: (now: CommentDraft) => CommentDraft,
    work: (sent: CommentDraft, now: CommentDraft) => Promise<unknown>,
  ) =>
    draft.send(async (now) => {
      const sent = partOf(now);
      const isSent = await orTell(work(sent, now), excuse);
      if (isSent) write((rest) => restOf(rest, sent));
      return isSent;
    });

  const before = edited && getDataFromQuill(edited.content).plainTexts;
  const text = edited ? (form.edits[edited.id] ?? before ?? '') : form.text;
  const isFilled = text.trim() !== '';
  const isBegun = isFilled || form.files.length > 0;
  // Also what was begun when the thread was open before.
  useEffect(() => (isBegun ? hold() : undefined), [isBegun]);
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
        if (!edited) return { ...remember(now), text: typed };
        const others = editsWithout(now.edits, (id) => id === edited.id);
        return { ...now, edits: typed === before ? others : { ...others, [edited.id]: typed } };
      }),
    send: () =>
      edited
        ? run(
            () => ({ ...blankDraft, edits: { [edited.id]: text } }),
            async () => {
              await requests.edit(edited.id, toRichText(text));
              onSent();
            },
          )
        : run(
            (now) => ({ ...now, edits: {} }),
            (sent, now) => deliver(now, sent),
          ),
    /** A comment of its own; what is typed stays. */
    sendFiles: async (files: readonly PickedFile[], home?: string) => {
      // They may have been made ready while something else went out.
      await until(() => !store.get(draft.sending));
      return run(
        (now) => ({ ...remember(now), text: '', files, edits: {} }),
        (sent) => deliver(files, sent, home),
      );
    },
  };
}
