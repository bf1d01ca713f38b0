import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { BodyText3, CImage, ContainerColors, TextColors } from '../../../../components/LightDesign';
import { AnswerBanner } from '../../../../components/shared/comments/AnswerBanner';
import { ComposerButton } from '../../../../components/shared/comments/ComposerButton';
import { SendButton } from '../../../../components/shared/comments/SendButton';
import { useComposing, type Composing } from '../../../../components/shared/comments/useComposing';
import { useWriterName, WriterPicture, type Identity } from '../../../../components/shared/comments/WriterPicture';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { raiseKeyboard, useIsKeyboardShown } from '../../../../platform/keyboard';
import { useReadFromStart } from '../../../../platform/reader';
import { TextField } from '../../../../platform/textField';
import { deviceInfo } from '../../../../services/deviceInfo';
import { openNewDocumentPicker } from '../../../../services/files/documentPicker';
import { ImagePickerHelper } from '../../../../services/files/ImagePickerHelper';
import { tell } from '../../../../services/overlays/tell';
import { editRichText } from '../../../../services/text/editRichText';
import { toRichText } from '../../../../services/text/toRichText';
import { PolicyValue } from '../../../../wire/limits';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import { photosOf } from '../thread/requests';
import { writtenBy } from '../thread/writtenBy';

interface Props extends Composing<LectureChatDto> {
  lectureId: number;
  /** Tells those who may not why. */
  mayWrite: () => boolean;
}

/** Where people comment on a content: a line that invites, and the whole form once somebody writes. */
export function NewChatInput({ lectureId, mayWrite, ...thread }: Props) {
  const { draft } = thread;
  const composing = useComposing(thread);
  const { answered, edited, identity, text, isFilled, isSending } = composing;
  const writer = useWriterName(identity);
  const { isLarge, resize } = useFieldSize();
  const [isOpen, setOpen] = useState(false);
  const [isPicking, setPicking] = useState(false);
  /** How many comments have been sent: with each the form goes, and screen readers stay at the line. */
  const [sent, setSent] = useState(0);
  const line = useReadFromStart(sent > 0 && sent, 0);
  // It stays so when what is answered or written anew has gone.
  if ((answered || edited) && !isOpen) setOpen(true);

  const send = async () => {
    if (
      (edited ? editRichText(edited.content, text) : toRichText(text)).length >
      PolicyValue.LECTURE_CHAT_CONTENT_MAX_LENGTH
    )
      return tell('comment_too_long', 'warning');
    if (!mayWrite() || !(await composing.send())) return;
    setOpen(false);
    setSent(sent + 1);
  };
  const pickPhotos = () =>
    composing.sendFiles(async () => {
      setPicking(true);
      const photos = await ImagePickerHelper.openMultipleImagePicker().finally(() => setPicking(false));
      return photos?.length && mayWrite() ? photos : [];
    }, photosOf(lectureId));
  const pickFile = () =>
    composing.sendFiles(async () => {
      const file = await openNewDocumentPicker();
      return file && mayWrite() ? [file] : [];
    });
  const giveUpEdit = () => {
    draft.endEdit();
    setOpen(false);
  };
  const switchName = () => {
    if (edited)
      return tell(
        edited.isAnonymous ? 'F040_010_toast_can_not_edit_real_name' : 'F040_010_toast_can_not_edit_anonymous',
      );
    if (thread.anonymity === 'never') return tell('F040_010_toast_switch_anonymous', 'warning');
    return composing.setAnonymous(!identity.isAnonymous);
  };

  if (!isOpen)
    return (
      <Pressable
        ref={line}
        accessibilityRole="button"
        onPress={() => setOpen(true)}
        style={[styles.bar, styles.prompt]}
      >
        <SwitchPicture {...identity} />
        <BodyText3 color="secondary" numberOfLines={1} fillWidth>
          {text || t('F040_010_blank_chat_input')}
        </BodyText3>
        <CImage src={picture('IC_COMMUNICATIONS_MESSAGE_SEND_INACTIVE')} />
      </Pressable>
    );
  return (
    <View style={styles.bar}>
      {answered && !edited && (
        <AnswerBanner by={writtenBy(answered, false)} answered={answered} onEnd={() => draft.answer()} />
      )}
      <View style={[styles.field, isLarge && styles.largeField]}>
        <ComposerButton name={`${t('name_switch_name')}, ${writer}`} onPress={switchName}>
          <SwitchPicture {...identity} />
        </ComposerButton>
        <TextField
          text={text}
          onChangeText={composing.setText}
          key={edited?.id ?? 'new'}
          multiline
          autoFocus
          placeholder={t('F040_010_blank_chat_input')}
          placeholderTextColor={TextColors.light.secondary}
          accessibilityLabel={t('F040_010_blank_chat_input')}
          style={[styles.text, isLarge && styles.largeText]}
        />
        <ComposerButton name={t(isLarge ? 'name_small_field' : 'name_large_field')} onPress={resize}>
          <CImage src={picture(isLarge ? 'IC_NAVIGATION_MINIMIZE' : 'IC_NAVIGATION_MAXIMIZE')} />
        </ComposerButton>
      </View>
      <View style={styles.tools}>
        {edited ? (
          <ComposerButton name={t('name_close')} onPress={giveUpEdit}>
            <CImage src={picture('IC_CONTENTS_REMOVE_CIRCLE')} />
          </ComposerButton>
        ) : (
          <>
            <ComposerButton name={t('name_add_file')} onPress={() => void pickFile()}>
              <CImage src={picture('IC_CONTENTS_ATTACHED_FILE')} />
            </ComposerButton>
            {/* Many photos are ready long after the phone's picker has closed. */}
            <ComposerButton name={t('name_add_photos')} disable={isPicking} onPress={() => void pickPhotos()}>
              {isPicking ? (
                <ActivityIndicator style={styles.sign} />
              ) : (
                <CImage src={picture('IC_CONTENTS_PHOTO_SMALL_ACTIVE')} />
              )}
            </ComposerButton>
          </>
        )}
        <View style={styles.gap} />
        <SendButton isReady={isFilled} isSending={isSending} onPress={() => void send()}>
          <CImage
            src={picture(
              isFilled ? 'IC_COMMUNICATIONS_MESSAGE_SEND_ACTIVE' : 'IC_COMMUNICATIONS_MESSAGE_SEND_INACTIVE',
            )}
          />
        </SendButton>
      </View>
    </View>
  );
}

/** A long comment may take all the room above the keyboard, until that goes. */
function useFieldSize() {
  const isWriting = useIsKeyboardShown();
  const [isLarge, setLarge] = useState(false);
  if (isLarge && !isWriting) setLarge(false);
  return { isLarge, resize: () => (isWriting ? setLarge(!isLarge) : raiseKeyboard()) };
}

/** The badge says that a tap changes the name. */
const SwitchPicture = (identity: Identity) => (
  <View>
    <WriterPicture {...identity} />
    <View style={styles.badge}>
      <CImage src={picture('IC_CONTENTS_UPDATE_SOLID')} size={BADGE} />
    </View>
  </View>
);

const BADGE = { width: 14, height: 14 };

const styles = StyleSheet.create({
  bar: {
    flexShrink: 1,
    borderTopWidth: 1,
    borderColor: ContainerColors.f2f3f7,
    backgroundColor: ContainerColors.white,
  },
  prompt: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 48, paddingHorizontal: 16 },
  field: { flexShrink: 1, flexDirection: 'row', alignItems: 'flex-start', paddingHorizontal: 8, paddingTop: 8 },
  text: {
    flex: 1,
    alignSelf: 'stretch',
    minHeight: 44,
    maxHeight: 180,
    paddingVertical: 10,
    fontFamily: 'Pretendard-Regular',
    fontSize: 15,
    lineHeight: 24,
    color: TextColors.light.primary,
    textAlignVertical: 'top',
  },
  /** It gives way to what is there. */
  largeField: { height: deviceInfo.size.height },
  largeText: { maxHeight: '100%' },
  tools: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 8 },
  gap: { flex: 1 },
  sign: { width: 24, height: 24 },
  badge: { position: 'absolute', right: -4, bottom: -4 },
});
