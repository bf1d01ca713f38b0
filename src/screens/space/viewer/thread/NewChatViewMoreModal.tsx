import { useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';

import { ModalLayer } from '../../../../components/core/ModalLayer';
import { UnderBar } from '../../../../components/core/UnderBar';
import { useClosing } from '../../../../components/core/useClosing';
import { CaptionText1, ContainerColors, SubtitleText1 } from '../../../../components/LightDesign';
import { BarAction, icon } from '../../../../components/QuorvelDesign';
import { AuthorPicture } from '../../../../components/shared/authors/AuthorPicture';
import { CommentText } from '../../../../components/shared/comments/CommentText';
import { DeletedNote } from '../../../../components/shared/comments/DeletedNote';
import { t } from '../../../../i18n';
import { sessions } from '../../../../platform/sessions';
import { deviceInfo } from '../../../../services/deviceInfo';
import { TimeManager } from '../../../../services/TimeManager';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import { Files } from './Files';
import { marking, withMark, type Mark } from './marking';
import { Marks } from './Marks';
import { useNameOn, writtenBy } from './writtenBy';

interface Props {
  comment: LectureChatDto;
  isPinned: boolean;
  isAdmin: boolean;
  /** True when the service has taken the mark. */
  mark: (comment: LectureChatDto, mark: Mark) => Promise<boolean>;
}

const { hidden } = sessions;
const SLIDE = { in: 300, out: 300 };
const backdrop = { ...SLIDE, color: 'rgba(0,0,0,0.4)' };

/** One comment whole, over the lower part of the screen: a video above it goes on. */
export function NewChatViewMoreModal({ comment: first, isPinned, isAdmin, mark }: Props) {
  const { isOpen, close } = useClosing();
  const [comment, setComment] = useState(first);
  const press = async (pressed: Mark) => {
    const isOn = !comment[marking[pressed].has];
    setComment(withMark(comment, pressed, isOn));
    if (!(await mark(comment, pressed))) setComment((shown) => withMark(shown, pressed, !isOn));
  };
  const written = writtenBy(comment, isAdmin);
  const { content, deletedAt, attachments, createdAt } = comment;
  const { width, height } = useWindowDimensions();
  const underVideo = (width * 9) / 16 + 56 + deviceInfo.safeAreaTopSpace;
  return (
    <ModalLayer isOpen={isOpen} motion="slide" place="bottom" time={SLIDE} backdrop={backdrop} onDismiss={close}>
      <View {...hidden} style={[styles.sheet, { marginTop: Math.min(underVideo, height / 2) }]}>
        {isPinned && (
          <CaptionText1 color="#3545ee" bold="bold" margin={{ left: 16, top: 12 }}>
            {t('Word_Pinned_Message')}
          </CaptionText1>
        )}
        <View style={styles.head}>
          <AuthorPicture of={written} />
          <View style={styles.names}>
            <SubtitleText1 bold="bold" numberOfLines={1}>
              {useNameOn(comment)}
            </SubtitleText1>
            <CaptionText1 color="secondary">{TimeManager.getSurveySubmitDate(createdAt)}</CaptionText1>
          </View>
          <BarAction src={icon('arrowDown')} accessibilityLabel={t('name_close')} onPress={close} />
        </View>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.body} contentContainerStyle={styles.content}>
          {deletedAt ? (
            <DeletedNote isMine={false} isByAdmin={comment.isDeletedByAdmin} />
          ) : (
            <>
              <CommentText content={content} isMine={false} />
              <Files attachments={attachments} width={width - 32} />
            </>
          )}
        </ScrollView>
        {!deletedAt && (
          <View style={styles.marks}>
            <Marks comment={comment} onPress={(pressed) => void press(pressed)} />
          </View>
        )}
        <UnderBar color={ContainerColors.white} />
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    paddingBottom: deviceInfo.safeAreaBottomSpace,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    backgroundColor: ContainerColors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, height: 72, paddingHorizontal: 16 },
  names: { flex: 1 },
  body: { flexShrink: 1 },
  content: { gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  marks: { height: 56, justifyContent: 'center', paddingHorizontal: 16 },
});
