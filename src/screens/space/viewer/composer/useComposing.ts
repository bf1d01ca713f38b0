import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { endOf, type Targets } from '../../../../components/shared/comments/useTargets';
import { useWriting } from '../../../../components/shared/comments/useWriting';
import { openNewDocumentPicker } from '../../../../services/files/documentPicker';
import { FileHelper } from '../../../../services/files/FileHelper';
import { ImagePickerHelper } from '../../../../services/files/ImagePickerHelper';
import type { PickedFile } from '../../../../services/files/PickedFile';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { orTell, tell } from '../../../../services/overlays/tell';
import { getDataFromQuill } from '../../../../services/text/richText';
import { toRichText } from '../../../../services/text/toRichText';
import { useUnsent } from '../../../../services/unsent';
import { ContentNotFound } from '../../../../wire/errorCodes';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import type { ThreadActions } from '../thread/threadActions';
import { useNickname } from './useNickname';

const excuses = { [ContentNotFound.code]: 'toast_message_warning_deleted_content' } as const;

export interface Composing {
  lectureId: number;
  isAdmin: boolean;
  targets: Targets<LectureChatDto>;
  actions: Pick<ThreadActions, 'mayWrite' | 'write' | 'edit'>;
}

/** What somebody writes under a content, under what name, and how it is sent. */
export function useComposing({ lectureId, isAdmin, targets, actions }: Composing) {
  const { answered, edited, answer, edit } = targets;
  const writing = useWriting();
  const identity = useNickname(lectureId, isAdmin);
  const { isBusy, run } = useOneAtATime();
  const [isOpen, setOpen] = useState(false);
  // It stays so when there is nothing to be answered any more.
  if (answered && !isOpen) setOpen(true);

  const { text } = writing;
  const isWritten = text.trim() !== '' && text !== (edited && getDataFromQuill(edited.content).plainTexts);
  // Who has just sent something may go.
  useUnsent(isWritten && !isBusy);

  /** What was begun waits while a comment is written anew. */
  const begun = useRef<{ text: string; isAnonymous: boolean }>(undefined);
  const takeUp = useEffectEvent(() => {
    if (edited) {
      if (!begun.current) begun.current = { text, isAnonymous: identity.isAnonymous };
      writing.replace(getDataFromQuill(edited.content).plainTexts);
      identity.take(edited);
    } else if (begun.current) {
      writing.replace(begun.current.text);
      // Who has been unknown stays so until they say otherwise; administrators can't say it, and never are.
      identity.setAnonymous(!isAdmin && (begun.current.isAnonymous || identity.isAnonymous));
      begun.current = undefined;
    }
  });
  useEffect(() => takeUp(), [edited?.id]);

  const bodyOf = async () => ({
    isAnonymous: identity.isAnonymous,
    nicknameId: await identity.nicknameId(),
    replyTo: answered?.id,
  });
  const sendText = async () => {
    if (edited) {
      await actions.edit(edited.id, toRichText(text));
      edit(endOf(edited));
    } else {
      await actions.write({ ...(await bodyOf()), content: toRichText(text) });
      writing.clear(text);
      // Another comment may have been taken up meanwhile, with this one put by.
      if (begun.current?.text === text) begun.current.text = '';
      answer(endOf(answered));
    }
    setOpen(false);
  };
  /** A comment of its own; what is typed stays. */
  const sendFiles = async (files: PickedFile[], type: 'IMAGE' | 'FILE', home?: string) => {
    const stored = await FileHelper.uploadAttachments(files, home);
    await actions.write({
      ...(await bodyOf()),
      content: '',
      attachments: stored.map(({ url, size }) => ({ url, size, type })),
    });
    answer(endOf(answered));
  };
  const send = (work: () => Promise<void>) => void run(async () => actions.mayWrite() && orTell(work(), excuses));

  const pickPhotos = async () => {
    const photos = await ImagePickerHelper.openMultipleImagePicker();
    if (photos?.length) send(() => sendFiles(photos, 'IMAGE', `course/${lectureId}-chat`));
  };
  const pickFile = async () => {
    const file = await openNewDocumentPicker();
    if (file) send(() => sendFiles([file], 'FILE'));
  };
  const switchName = () => {
    if (!edited) return void identity.toggle();
    tell(edited.isAnonymous ? 'F040_010_toast_can_not_edit_real_name' : 'F040_010_toast_can_not_edit_anonymous');
  };
  return {
    writing,
    identity,
    isOpen: isOpen || edited !== undefined,
    open: () => setOpen(true),
    isSending: isBusy,
    send: () => send(sendText),
    pickPhotos,
    pickFile,
    switchName,
  };
}
