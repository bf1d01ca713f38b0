import { useState, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { Icon } from '../../../../components/QuorvelDesign';
import { AttachmentStrip } from '../../../../components/shared/attachments/AttachmentStrip';
import { ComposerButton } from '../../../../components/shared/comments/ComposerButton';
import { endOf, type Targets } from '../../../../components/shared/comments/useTargets';
import type { useWriting } from '../../../../components/shared/comments/useWriting';
import { t } from '../../../../i18n';
import { documentsAmong, picturesAmong } from '../../../../services/files/fileFacts';
import { FileHelper } from '../../../../services/files/FileHelper';
import type { PickedFile } from '../../../../services/files/PickedFile';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { orTell } from '../../../../services/overlays/tell';
import { toRichText } from '../../../../services/text/toRichText';
import { useUnsent } from '../../../../services/unsent';
import { PostExceptionCode } from '../../../../wire/exceptionCodes';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import type { ThreadRequests } from '../threadRequests';
import { AttachMenu } from './AttachMenu';
import { CommentField } from './CommentField';
import { ComposerFrame, type Identity } from './ComposerFrame';

interface Props {
  writing: ReturnType<typeof useWriting>;
  identity: Identity;
  /** The choice of a name: what is on its way keeps its own. */
  choice: (isSending: boolean) => ReactNode;
  banner: ReactNode;
  targets: Targets<ChatResponseDto>;
  write: ThreadRequests['write'];
  nicknameId: () => Promise<number | null>;
  /** Something that has to be known first is still on its way. */
  isWaiting: boolean;
  onSent: () => void;
}

const excuses = { [PostExceptionCode.NotFound]: 'toast_error_deleted_post' } as const;

/** Writes a comment, with pictures and files. All of it stays until the service has it. */
export function NewComment({ writing, choice, targets, write, nicknameId, isWaiting, onSent, ...frame }: Props) {
  const { answered, answer } = targets;
  const [files, setFiles] = useState<readonly PickedFile[]>([]);
  const [isMenuOpen, setMenuOpen] = useState(false);
  const { isBusy, run } = useOneAtATime();
  const isEmpty = writing.text.trim() === '' && files.length === 0;
  // Who has just sent something may go.
  useUnsent(!isEmpty && !isBusy);

  const send = async () => {
    const { text } = writing;
    const stored = await FileHelper.uploadAttachments(files);
    await write({
      content: text && toRichText(text),
      nicknameId: await nicknameId(),
      replyToId: answered?.id,
      files: documentsAmong(stored),
      images: picturesAmong(stored),
      isInstituteAdmin: false,
    });
    writing.clear(text);
    setFiles((all) => all.filter((file) => !files.includes(file)));
    answer(endOf(answered));
    setMenuOpen(false);
    onSent();
  };
  return (
    <ComposerFrame
      {...frame}
      choice={choice(isBusy)}
      canSend={!isWaiting && !isEmpty}
      isSending={isBusy}
      onSend={() => void run(() => orTell(send(), excuses))}
      tools={
        <ComposerButton
          name={t('name_attach')}
          disable={answered !== undefined}
          onPress={() => setMenuOpen(!isMenuOpen)}
        >
          <Icon name="squircleInPlus" color={answered ? 'neutral-60' : 'neutral-10'} />
        </ComposerButton>
      }
    >
      <CommentField writing={writing} />
      <AttachmentStrip
        files={files}
        onRemove={(removed) => setFiles((all) => all.filter((file) => file !== removed))}
        style={styles.attachments}
      />
      {isMenuOpen && !answered && <AttachMenu onPick={(picked) => setFiles((all) => [...all, ...picked])} />}
    </ComposerFrame>
  );
}

const styles = StyleSheet.create({ attachments: { paddingHorizontal: 16, paddingVertical: 8 } });
