import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { BodyText3, CImage, ContainerColors } from '../../../../components/LightDesign';
import { ProfileImage, Spinner } from '../../../../components/QuorvelDesign';
import { AnswerBanner } from '../../../../components/shared/comments/AnswerBanner';
import { IconButton } from '../../../../components/shared/comments/IconButton';
import type { Targets } from '../../../../components/shared/comments/useTargets';
import { useWriting } from '../../../../components/shared/comments/useWriting';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { getAnonymousEmoji } from '../../../../pictures/anonymousEmoji';
import { TextField } from '../../../../platform/textField';
import { openNewDocumentPicker } from '../../../../services/documentPicker';
import { FileHelper } from '../../../../services/FileHelper';
import type { PickedFile } from '../../../../services/files/PickedFile';
import { ImagePickerHelper } from '../../../../services/ImagePickerHelper';
import { useMemberProfile } from '../../../../services/instituteProfiles';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { orTell, tell } from '../../../../services/overlays/tell';
import { getAnonymousName } from '../../../../services/text/names';
import { getDataFromQuill } from '../../../../services/text/richText';
import { toRichText } from '../../../../services/text/toRichText';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import type { ThreadActions } from '../thread/useLectureThread';
import { useNickname } from './useNickname';

interface Props {
  lectureId: number;
  isAdmin: boolean;
  targets: Targets<LectureChatDto>;
  actions: Pick<ThreadActions, 'mayWrite' | 'write' | 'edit'>;
}

/** Where people comment on a content: a line that invites, and the whole form once somebody writes. */
export function NewChatInput({ lectureId, isAdmin, targets, actions }: Props) {
  const { answered, edited, answer, edit } = targets;
  const writing = useWriting();
  const identity = useNickname(lectureId, isAdmin);
  const { isBusy, run } = useOneAtATime();
  const [isOpen, setOpen] = useState(false);
  const isWanted = isOpen || answered !== undefined || edited !== undefined;

  /** What was begun waits while a comment is written anew. */
  const begun = useRef<{ text: string; isAnonymous: boolean }>(undefined);
  const takeUp = useEffectEvent(() => {
    if (edited) {
      if (!begun.current) begun.current = { text: writing.text, isAnonymous: identity.isAnonymous };
      writing.replace(getDataFromQuill(edited.content).plainTexts);
      identity.setAnonymous(edited.isAnonymous);
    } else if (begun.current) {
      const { text, isAnonymous } = begun.current;
      begun.current = undefined;
      writing.replace(text);
      // Who has been unknown stays so until they say otherwise.
      identity.setAnonymous(isAnonymous || identity.isAnonymous);
    }
  });
  useEffect(() => takeUp(), [edited?.id]);

  const bodyOf = async () => ({
    isAnonymous: identity.isAnonymous,
    nicknameId: await identity.nicknameId(),
    replyTo: answered?.id,
  });
  const sendText = async () => {
    const { text } = writing;
    if (edited) {
      await actions.edit(edited.id, toRichText(text));
      edit(undefined);
    } else {
      await actions.write({ ...(await bodyOf()), content: toRichText(text) });
      writing.clear(text);
      answer(undefined);
    }
    setOpen(false);
  };
  /** A comment of its own; what is typed stays. */
  const sendFiles = async (files: PickedFile[], type: 'IMAGE' | 'FILE') => {
    const stored = await FileHelper.uploadAttachments(files);
    await actions.write({
      ...(await bodyOf()),
      content: '',
      attachments: stored.map(({ url, size }) => ({ url, size, type })),
    });
    answer(undefined);
  };
  const send = (work: () => Promise<void>) => void run(async () => actions.mayWrite() && orTell(work()));

  const pickPhotos = async () => {
    const photos = await ImagePickerHelper.openMultipleImagePicker();
    if (photos?.length) send(() => sendFiles(photos, 'IMAGE'));
  };
  const pickFile = async () => {
    const file = await openNewDocumentPicker();
    if (file) send(() => sendFiles([file], 'FILE'));
  };
  const switchName = () => {
    if (!edited) return void identity.toggle();
    tell(edited.isAnonymous ? 'F040_010_toast_can_not_edit_real_name' : 'F040_010_toast_can_not_edit_anonymous');
  };

  if (!isWanted)
    return (
      <Pressable accessibilityRole="button" onPress={() => setOpen(true)} style={[styles.bar, styles.prompt]}>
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
      {answered && !edited && (
        <AnswerBanner
          answered={answered}
          name={answered.nickname ? getAnonymousName(answered.nickname) : answered.author.displayName}
          onEnd={() => answer(undefined)}
        />
      )}
      <View style={styles.field}>
        <IconButton name={t('name_switch_name')} onPress={switchName}>
          <Me identity={identity} />
        </IconButton>
        <TextField
          {...writing.input}
          initialText={writing.text}
          multiline
          autoFocus
          placeholder={t('F040_010_blank_chat_input')}
          accessibilityLabel={t('F040_010_blank_chat_input')}
          style={styles.text}
        />
      </View>
      <View style={styles.tools}>
        {edited ? (
          <IconButton name={t('name_close')} onPress={() => edit(undefined)}>
            <CImage src={picture('IC_CONTENTS_REMOVE_CIRCLE')} />
          </IconButton>
        ) : (
          <>
            <IconButton name={t('name_add_file')} disable={isBusy} onPress={() => void pickFile()}>
              <CImage src={picture('IC_CONTENTS_ATTACHED_FILE')} />
            </IconButton>
            <IconButton name={t('name_add_photos')} disable={isBusy} onPress={() => void pickPhotos()}>
              <CImage src={picture('IC_CONTENTS_PHOTO_SMALL_ACTIVE')} />
            </IconButton>
          </>
        )}
        <View style={styles.gap} />
        {isBusy ? (
          <Spinner />
        ) : (
          <IconButton name={t('Word_Send')} disable={!canSend} onPress={() => send(sendText)}>
            <CImage
              src={picture(
                canSend ? 'IC_COMMUNICATIONS_MESSAGE_SEND_ACTIVE' : 'IC_COMMUNICATIONS_MESSAGE_SEND_INACTIVE',
              )}
            />
          </IconButton>
        )}
      </View>
    </View>
  );
}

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
  text: { flex: 1, minHeight: 44, maxHeight: 180, paddingVertical: 10, fontSize: 15, lineHeight: 24 },
  tools: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 8 },
  gap: { flex: 1 },
});
