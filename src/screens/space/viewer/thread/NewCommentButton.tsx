import { Pressable, StyleSheet, View } from 'react-native';

import { CaptionText1, ContainerColors } from '../../../../components/LightDesign';
import { BodyM, Icon, ProfileImage } from '../../../../components/QuorvelDesign';
import { useOrganisation } from '../../../../components/shared/authors/AuthorPicture';
import { pictureOfAuthor } from '../../../../components/shared/authors/face';
import { quotedLine } from '../../../../components/shared/comments/quotedLine';
import { t } from '../../../../i18n';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import { writtenBy } from './writtenBy';

interface Props {
  comment: LectureChatDto;
  onPress: () => void;
}

/** Tells those who read further up that somebody has written, and leads there. */
export const NewCommentButton = ({ comment, onPress }: Props) => (
  <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
    <ProfileImage radius={13} {...pictureOfAuthor(writtenBy(comment, false), useOrganisation())} />
    <View style={styles.texts}>
      <CaptionText1 color="#ff4438" bold="bold">
        {t('E040_text_new_message')}
      </CaptionText1>
      <BodyM numberOfLines={1}>{quotedLine(comment)}</BodyM>
    </View>
    <Icon name="arrowDown" />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: '100%',
    marginBottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 12,
    backgroundColor: ContainerColors.white,
    boxShadow: '0 2px 12px rgba(12, 14, 18, 0.2)',
  },
  texts: { flex: 1 },
});
