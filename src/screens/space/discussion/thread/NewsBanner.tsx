import { Pressable, StyleSheet, View } from 'react-native';

import { BodyM, Icon, LabelL, ProfileImage } from '../../../../components/QuorvelDesign';
import { useOrganisation } from '../../../../components/shared/authors/AuthorPicture';
import { nameOfAuthor, pictureOfAuthor, roleOfAuthor } from '../../../../components/shared/authors/face';
import { quotedLine } from '../../../../components/shared/comments/quotedLine';
import { Blur } from '../../../../platform/blur';
import { shortenText } from '../../../../services/text/names';
import type { ChatResponseDto } from '../../../../wire/records/chats';

interface Props {
  comment: ChatResponseDto;
  onPress: () => void;
}

/** Says who has just written what, to those who are reading further up. */
export function NewsBanner({ comment, onPress }: Props) {
  const organisation = useOrganisation();
  const name = shortenText(nameOfAuthor(comment, organisation));
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.banner}>
      <Blur style={styles.row}>
        <ProfileImage radius={16} {...pictureOfAuthor(comment, organisation)} />
        <View style={styles.texts}>
          <LabelL numberOfLines={1}>{quotedLine(comment)}</LabelL>
          <BodyM numberOfLines={1} color="neutral-40">
            {[name, roleOfAuthor(comment)].filter(Boolean).join(' • ')}
          </BodyM>
        </View>
        <Icon name="arrowDown" />
      </Blur>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    left: 16,
    right: 16,
    bottom: 12,
    borderRadius: 16,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 12, paddingVertical: 8 },
  texts: { flex: 1 },
});
