import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { Icon, NeutralColor } from '../../../../components/QuorvelDesign';
import { AttachmentStrip } from '../../../../components/shared/attachments/AttachmentStrip';
import { AttachMenu } from '../../../../components/shared/attachments/AttachMenu';
import { AnonymousChoice } from '../../../../components/shared/authors/AnonymousChoice';
import { useOrganisation } from '../../../../components/shared/authors/AuthorPicture';
import { nameOfAuthor } from '../../../../components/shared/authors/face';
import { AnswerBanner } from '../../../../components/shared/comments/AnswerBanner';
import { ComposerButton } from '../../../../components/shared/comments/ComposerButton';
import { useComposing, type Composing } from '../../../../components/shared/comments/useComposing';
import { t } from '../../../../i18n';
import { TextField } from '../../../../platform/textField';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import { ComposerFrame } from './ComposerFrame';

interface Props extends Composing<ChatResponseDto> {
  /** Something that has to be known first is still on its way. */
  isWaiting?: boolean;
}

/** Where people write into a thread: something new, an answer, or an own comment anew. */
export function WritingChatModal({ isWaiting = false, ...thread }: Props) {
  const { draft, anonymity } = thread;
  const composing = useComposing(thread);
  const { answered, edited, files, setFiles, isSending } = composing;
  const organisation = useOrganisation();
  const [isMenuOpen, setMenuOpen] = useState(false);
  const mayAttach = !answered && !edited;

  const send = async () => {
    if (await composing.send()) setMenuOpen(false);
  };
  const choice = anonymity !== 'never' && (
    <AnonymousChoice
      isOn={composing.identity.isAnonymous}
      // What is on its way keeps its own.
      isLocked={isSending || anonymity !== 'choice'}
      onChange={composing.choose}
    />
  );
  return (
    <ComposerFrame
      identity={composing.identity}
      choice={
        edited ? (
          <ComposerButton name={t('name_close')} onPress={draft.giveUpEdit}>
            <Icon name="xMark" />
          </ComposerButton>
        ) : (
          choice
        )
      }
      banner={
        answered &&
        !edited && (
          <AnswerBanner
            name={nameOfAuthor(answered, organisation)}
            answered={answered}
            onEnd={() => draft.answer(undefined)}
          />
        )
      }
      canSend={!isWaiting && (composing.isFilled || (!edited && files.length > 0))}
      isSending={isSending}
      onSend={() => void send()}
      tools={
        !edited && (
          <ComposerButton name={t('name_attach')} disable={!mayAttach} onPress={() => setMenuOpen(!isMenuOpen)}>
            <Icon name="squircleInPlus" color={mayAttach ? 'neutral-10' : 'neutral-60'} />
          </ComposerButton>
        )
      }
    >
      <TextField
        text={composing.text}
        onChangeText={composing.setText}
        key={edited?.id ?? 'new'}
        multiline
        scrollEnabled={false}
        autoFocus={edited !== undefined}
        placeholder={t('text_input_placeholder_chat')}
        placeholderTextColor={NeutralColor['neutral-60']}
        accessibilityLabel={t('text_input_placeholder_chat')}
        style={styles.field}
      />
      {!edited && (
        <AttachmentStrip
          files={files}
          onRemove={(removed) => setFiles((all) => all.filter((file) => file !== removed))}
          style={styles.attachments}
        />
      )}
      {isMenuOpen && mayAttach && <AttachMenu onPick={(picked) => setFiles((all) => [...all, ...picked])} />}
    </ComposerFrame>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 44,
    paddingHorizontal: 16,
    paddingVertical: 10,
    fontFamily: 'Pretendard-Regular',
    fontSize: 15,
    lineHeight: 24,
    color: NeutralColor['neutral-10'],
    textAlignVertical: 'top',
  },
  attachments: { paddingHorizontal: 16, paddingVertical: 8 },
});
