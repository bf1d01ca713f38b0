import { Pressable, StyleSheet, View } from 'react-native';

import { CaptionText1, CategoryColors } from '../../../../components/LightDesign';
import { BarAction, BodyM, icon } from '../../../../components/QuorvelDesign';
import { quotedLine } from '../../../../components/shared/comments/quotedLine';
import { t } from '../../../../i18n';
import { ask } from '../../../../services/overlays/ask';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';

interface Props {
  pinned: LectureChatDto;
  /** Missing for those who may not take the pin away. */
  onUnpin?: () => void;
  onPress: () => void;
}

const askToUnpin = () =>
  ask({
    title: 'F010_010_modal_unpin_title',
    text: 'F040_010_modal_unpin_description',
    action: 'F040_010_modal_unpin_confirm',
    cancel: 'F040_010_modal_unpin_cancel',
    isDanger: true,
  });

function preview(comment: LectureChatDto) {
  if (!comment.deletedAt || comment.attachments?.length) return quotedLine(comment);
  return t(comment.isDeletedByAdmin ? 'F040_010_text_deleted_by_admin' : 'F040_010_text_deleted_message');
}

/** The one comment that everybody is to see, in a line above the others. */
export const NewPinnedChat = ({ pinned, onUnpin, onPress }: Props) => (
  <View style={styles.row}>
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.said}>
      <View style={styles.line} />
      <View style={styles.texts}>
        <CaptionText1 color={CategoryColors.sea[300]} bold="bold">
          {t('Word_Pinned_Message')}
        </CaptionText1>
        <BodyM numberOfLines={1}>{preview(pinned)}</BodyM>
      </View>
    </Pressable>
    {onUnpin && (
      <BarAction
        src={icon('xMark')}
        accessibilityLabel={t('Word_Unpin')}
        onPress={() => void askToUnpin().then((isWanted) => isWanted && onUnpin())}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 64, paddingHorizontal: 16, backgroundColor: 'white' },
  said: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { width: 2, height: 30, backgroundColor: CategoryColors.sea[300] },
  texts: { flex: 1 },
});
