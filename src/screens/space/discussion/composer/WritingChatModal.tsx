import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useReady } from '../../../../components/core/useReady';
import { Icon, LabelL, NeutralColor } from '../../../../components/QuorvelDesign';
import { AttachmentStrip } from '../../../../components/shared/attachments/AttachmentStrip';
import { AttachMenu } from '../../../../components/shared/attachments/AttachMenu';
import { AnonymousChoice } from '../../../../components/shared/authors/AnonymousChoice';
import { AnswerBanner } from '../../../../components/shared/comments/AnswerBanner';
import { ComposerButton } from '../../../../components/shared/comments/ComposerButton';
import { SendButton } from '../../../../components/shared/comments/SendButton';
import { useComposing, type Composing } from '../../../../components/shared/comments/useComposing';
import { useWriterName, WriterPicture } from '../../../../components/shared/comments/WriterPicture';
import { t } from '../../../../i18n';
import { TextField } from '../../../../platform/textField';
import { tell } from '../../../../services/overlays/tell';
import { PolicyValue } from '../../../../wire/limits';
import type { ChatResponseDto } from '../../../../wire/records/chats';

interface Props extends Composing<ChatResponseDto> {
  /** Something that has to be known first is still on its way. */
  isWaiting?: boolean;
}

/**
 * The foot of a thread, where people write: something new, an answer, or an own comment anew. It grows with the text until the
 * thread has only a little room left.
 */
export function WritingChatModal({ isWaiting = false, ...thread }: Props) {
  const { draft, anonymity } = thread;
  const composing = useComposing(thread);
  const { answered, edited, identity, files, setFiles, isSending } = composing;
  const writer = useWriterName(identity);
  const [isMenuOpen, setMenuOpen] = useState(false);
  // When an edit or an answer ends, other buttons appear under the finger: a double tap would press them.
  const isReady = useReady(edited?.id ?? answered?.id);
  const mayAttach = !answered && !edited;
  const canSend = !isWaiting && (composing.isFilled || (!edited && files.length > 0));

  const content = useRef<ScrollView>(null);
  const showEnd = () => content.current?.scrollToEnd({ animated: false });
  const send = async () => {
    if (composing.text.length > PolicyValue.CHAT_CONTENT_MAX_LENGTH) return tell('comment_too_long', 'warning');
    if (await composing.send()) setMenuOpen(false);
  };
  return (
    <View style={[styles.frame, !isReady && styles.resting]}>
      <View style={styles.identity}>
        <WriterPicture {...identity} radius={16} />
        <View style={styles.name}>
          <LabelL numberOfLines={1}>{writer}</LabelL>
        </View>
        {edited ? (
          <ComposerButton name={t('name_close')} onPress={draft.endEdit}>
            <Icon name="xMark" />
          </ComposerButton>
        ) : (
          anonymity !== 'never' && (
            <AnonymousChoice
              isOn={identity.isAnonymous}
              isLocked={anonymity !== 'choice'}
              onChange={composing.setAnonymous}
            />
          )
        )}
      </View>
      {answered && !edited && <AnswerBanner by={answered} answered={answered} onEnd={() => draft.answer()} />}
      <ScrollView
        ref={content}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={showEnd}
        // A keyboard takes room from a long text.
        onLayout={showEnd}
        style={styles.content}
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
      </ScrollView>
      <View style={styles.tools}>
        {!edited && (
          <ComposerButton name={t('name_attach')} disable={!mayAttach} onPress={() => setMenuOpen(!isMenuOpen)}>
            <Icon name="squircleInPlus" color={mayAttach ? 'neutral-10' : 'neutral-60'} />
          </ComposerButton>
        )}
        <View style={styles.send}>
          <SendButton isReady={canSend} isSending={isSending} onPress={() => void send()}>
            <Icon name="airplane" solid color={canSend ? 'neutral-10' : 'neutral-60'} />
          </SendButton>
        </View>
      </View>
    </View>
  );
}

const line = { borderTopWidth: 1, borderColor: NeutralColor['neutral-90'] };

const styles = StyleSheet.create({
  frame: { flexShrink: 1, backgroundColor: NeutralColor['neutral-100'] },
  resting: { pointerEvents: 'none' },
  identity: { ...line, height: 56, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  name: { flex: 1, marginHorizontal: 8 },
  content: { flexGrow: 0, flexShrink: 1 },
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
  tools: { ...line, flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 8 },
  send: { minWidth: 40, marginLeft: 'auto', alignItems: 'center' },
});
