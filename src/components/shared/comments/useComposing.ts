import { useEffect, useEffectEvent, useRef, useState } from 'react';

import type { ApiResponse } from '../../../api/request';
import { FileHelper } from '../../../services/files/FileHelper';
import type { PickedFile } from '../../../services/files/PickedFile';
import { createSendOnce } from '../../../services/loading/sendOnce';
import { useBackgroundSource } from '../../../services/loading/useSource';
import type { Excuse } from '../../../services/overlays/tell';
import { getDataFromQuill } from '../../../services/text/richText';
import { toRichText } from '../../../services/text/toRichText';
import { until } from '../../../services/unfinished';
import { useWriting } from '../../../services/writing/useWriting';
import { StateAtoms, store } from '../../../state';
import type { AttachmentDto } from '../../../wire/records/attachments';
import type { AnonymousNickname } from '../../../wire/records/authors';
import type { QuillDeltaText } from '../../../wire/records/richText';
import { blankDraft, editsWithout, findComment, rescue, type CommentDraft, type Draft, type Said } from './draft';

export interface NewComment {
  /** Empty for a comment that holds only files. */
  content: QuillDeltaText;
  /** Missing under one's own name. */
  nicknameId?: number;
  replyToId?: number;
  files: readonly AttachmentDto[];
}

/** What the service does in a thread. */
export interface ThreadRequests<One extends Said> {
  loadNickname: () => Promise<ApiResponse<AnonymousNickname>>;
  /** The comments, the newest last. */
  loadLatest: () => Promise<readonly One[]>;
  write: (comment: NewComment) => Promise<One | undefined>;
  edit: (id: number, content: QuillDeltaText) => Promise<unknown>;
  remove: (id: number) => Promise<unknown>;
}

/** Whether people write under a nickname: that may be settled by the place, or left to them. Administrators never do. */
export type Anonymity = 'never' | 'named' | 'anonymous' | 'choice';

export interface Composing<One extends Said> {
  draft: Draft<One>;
  /** Missing as long as nobody knows them. */
  comments?: readonly One[];
  requests: ThreadRequests<One>;
  anonymity: Anonymity;
  /** The nickname is shown before anybody asks for it. */
  showsNickname?: boolean;
  excuse?: Excuse;
  /** Runs when what was sent from here is there. */
  onSent: (comment?: One) => void;
  /** What was on its way when this screen opened has come to its end. */
  onMissed: () => void;
}

/** The comment that an earlier sending has made, though nobody heard of it. */
function isIt(one: Said, { content, nicknameId, files }: NewComment) {
  const isMine = one.author ? one.author.id === store.get(StateAtoms.UserAtom.state)?.id : one.isAnonymous;
  const stored = one.attachments?.map(({ url }) => url);
  return (
    isMine &&
    one.isAnonymous === (nicknameId !== undefined) &&
    getDataFromQuill(one.content).plainTexts === getDataFromQuill(content).plainTexts &&
    files.every(({ url }) => stored?.includes(url))
  );
}

/** What somebody writes into a thread, under what name, and how it is sent. All of it stays until the service has it. */
export function useComposing<One extends Said>(thread: Composing<One>) {
  const { draft, comments = [], requests, anonymity, showsNickname = false, excuse, onSent } = thread;
  const { form, isSending, write, send } = useWriting(draft);
  const answered = findComment(comments, form.answeredId);
  const edited = findComment(comments, form.editedId);

  const isHidden = ({ isAnonymous }: CommentDraft) =>
    anonymity === 'anonymous' || (anonymity === 'choice' && isAnonymous);
  const mayHide = anonymity === 'anonymous' || anonymity === 'choice';
  /** Asked for once. */
  const [isWanted, setWanted] = useState(showsNickname);
  if (isHidden(form) && !isWanted) setWanted(true);
  const { data: nickname } = useBackgroundSource<AnonymousNickname>({
    of: mayHide && isWanted ? [] : null,
    load: async () => (await requests.loadNickname()).data,
  });

  // What is gone by now takes no words along.
  useEffect(() => {
    if (thread.comments) write((now) => rescue(now, thread.comments ?? []));
  }, [thread.comments, write]);

  const { leave } = draft;
  useEffect(() => leave, [leave]);

  const wasSending = useRef(isSending);
  const isMine = useRef(false);
  const end = useEffectEvent(() => {
    if (wasSending.current && !isSending && !isMine.current) thread.onMissed();
    wasSending.current = isSending;
  });
  useEffect(() => end(), [isSending]);

  async function deliver(sent: CommentDraft, { sendOnce }: Pick<Draft<One>, 'sendOnce'> = draft, home?: string) {
    const isAnonymous = isHidden(sent);
    const comment: NewComment = {
      content: sent.text && toRichText(sent.text),
      // Nobody who wants to stay unknown is sent without the nickname: it is asked for again.
      nicknameId: isAnonymous ? (nickname ?? (await requests.loadNickname()).data).id : undefined,
      replyToId: answered?.id,
      files: await FileHelper.uploadAttachments(sent.files, { home, isAnonymous }),
    };
    const newestId = (thread.comments ?? (await requests.loadLatest())).at(-1)?.id ?? 0;
    const written = await sendOnce(
      () => requests.write(comment),
      async () => (await requests.loadLatest()).find((one) => one.id > newestId && isIt(one, comment)) ?? null,
      JSON.stringify(comment),
      async (arrived) => arrived && requests.remove(arrived.id),
    );
    onSent(written);
  }
  const run = async (work: (sent: CommentDraft) => Promise<unknown>, partOf: (now: CommentDraft) => CommentDraft) => {
    isMine.current = true;
    const isSent = await send(work, excuse, partOf);
    isMine.current = false;
    return isSent;
  };

  const before = edited && getDataFromQuill(edited.content).plainTexts;
  const textIn = ({ text, edits }: CommentDraft) => (edited ? (edits[edited.id] ?? before ?? '') : text);
  const text = textIn(form);
  const isFilled = text.trim() !== '';
  return {
    answered,
    edited,
    text,
    files: form.files,
    isFilled,
    isSending,
    /** Of whoever writes here now. */
    identity: edited ?? { isAnonymous: isHidden(form), nickname },
    choose: (isAnonymous: boolean) => write((now) => ({ ...now, isAnonymous })),
    setFiles: (change: (files: CommentDraft['files']) => CommentDraft['files']) =>
      write((now) => ({ ...now, files: change(now.files) })),
    /** For `HeldField`, with a field of its own for each comment that is written anew. */
    field: {
      writing: draft,
      read: textIn,
      put(now: CommentDraft, typed: string): CommentDraft {
        if (edited) {
          const others = editsWithout(now.edits, (id) => id === edited.id);
          return { ...now, edits: typed === before ? others : { ...others, [edited.id]: typed } };
        }
        // Who has emptied it writes something else.
        if (typed.trim() === '') draft.forget();
        return { ...now, text: typed };
      },
    },
    send: () =>
      edited
        ? run(
            async () => {
              await requests.edit(edited.id, toRichText(text));
              onSent();
            },
            () => ({ ...blankDraft, edits: { [edited.id]: text } }),
          )
        : run(deliver, (now) => ({ ...now, edits: {} })),
    /** A comment of its own; what is typed stays. */
    sendFiles: async (files: readonly PickedFile[], home?: string) => {
      // They may have been made ready while something else went out.
      await until(() => !store.get(draft.isSending));
      return run(
        // It doesn't stay here to be sent again, so nothing that is sent later takes its place.
        (sent) => deliver(sent, createSendOnce(), home),
        (now) => ({ ...now, text: '', files, edits: {} }),
      );
    },
  };
}
