import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { BodyText3, CImage, ContainerColors, TextColors } from '../../../../components/LightDesign';
import { ProfileImage, Spinner } from '../../../../components/QuorvelDesign';
import { AnswerBanner } from '../../../../components/shared/comments/AnswerBanner';
import { ComposerButton } from '../../../../components/shared/comments/ComposerButton';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { getAnonymousEmoji } from '../../../../pictures/anonymousEmoji';
import { raiseKeyboard, useIsKeyboardShown } from '../../../../platform/keyboard';
import { TextField } from '../../../../platform/textField';
import { deviceInfo } from '../../../../services/deviceInfo';
import { useMemberProfile } from '../../../../services/institutes/instituteProfiles';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import { useNameOn } from '../thread/writtenBy';
import { useComposing, type Composing } from './useComposing';
import type { useNickname } from './useNickname';

/** Where people comment on a content: a line that invites, and the whole form once somebody writes. */
export function NewChatInput(props: Composing) {
  const { answered, edited, answer, edit } = props.targets;
  const { writing, identity, isOpen, isSending, ...composing } = useComposing(props);
  const { isLarge, resize } = useFieldSize();
  if (!isOpen)
    return (
      <Pressable accessibilityRole="button" onPress={composing.open} style={[styles.bar, styles.prompt]}>
        <Me identity={identity} />
        <BodyText3 color="secondary" numberOfLines={1} fillWidth>
          {writing.text || t('F040_010_blank_chat_input')}
        </BodyText3>
        <CImage src={picture('IC_COMMUNICATIONS_MESSAGE_SEND_INACTIVE')} />
      </Pressable>
    );
  const canSend = writing.text.trim() !== '';
  return (
    <View style={styles.bar}>
      {answered && !edited && <Answered comment={answered} onEnd={() => answer(undefined)} />}
      <View style={[styles.field, isLarge && styles.largeField]}>
        <ComposerButton name={t('name_switch_name')} onPress={composing.switchName}>
          <Me identity={identity} />
        </ComposerButton>
        <TextField
          {...writing.input}
          initialText={writing.text}
          multiline
          autoFocus
          placeholder={t('F040_010_blank_chat_input')}
          accessibilityLabel={t('F040_010_blank_chat_input')}
          style={[styles.text, isLarge && styles.largeText]}
        />
        <ComposerButton name={t(isLarge ? 'name_small_field' : 'name_large_field')} onPress={resize}>
          <CImage src={picture(isLarge ? 'IC_NAVIGATION_MINIMIZE' : 'IC_NAVIGATION_MAXIMIZE')} />
        </ComposerButton>
      </View>
      <View style={styles.tools}>
        {edited ? (
          <ComposerButton name={t('name_close')} onPress={() => edit(undefined)}>
            <CImage src={picture('IC_CONTENTS_REMOVE_CIRCLE')} />
          </ComposerButton>
        ) : (
          <>
            <ComposerButton name={t('name_add_file')} disable={isSending} onPress={() => void composing.pickFile()}>
              <CImage src={picture('IC_CONTENTS_ATTACHED_FILE')} />
            </ComposerButton>
            <ComposerButton name={t('name_add_photos')} disable={isSending} onPress={() => void composing.pickPhotos()}>
              <CImage src={picture('IC_CONTENTS_PHOTO_SMALL_ACTIVE')} />
            </ComposerButton>
          </>
        )}
        <View style={styles.gap} />
        {isSending ? (
          <Spinner />
        ) : (
          <ComposerButton name={t('Word_Send')} disable={!canSend} onPress={composing.send}>
            <CImage
              src={picture(
                canSend ? 'IC_COMMUNICATIONS_MESSAGE_SEND_ACTIVE' : 'IC_COMMUNICATIONS_MESSAGE_SEND_INACTIVE',
              )}
            />
          </ComposerButton>
        )}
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

const Answered = ({ comment, onEnd }: { comment: LectureChatDto; onEnd: () => void }) => (
  <AnswerBanner answered={comment} name={useNameOn(comment)} onEnd={onEnd} />
);

function Me({ identity: { isAnonymous, nickname } }: { identity: ReturnType<typeof useNickname> }) {
  const own = useMemberProfile();
  return (
    <ProfileImage profilePath={isAnonymous ? getAnonymousEmoji(nickname) : own?.pictureUrl} isAnonymous={isAnonymous} />
  );
}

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
});
