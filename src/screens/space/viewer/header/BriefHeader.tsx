import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { BodyText3, ContainerColors } from '../../../../components/LightDesign';
import { Icon } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { storedFileName } from '../../../../services/files/fileFacts';
import { getDataFromQuill } from '../../../../services/text/richText';
import { LectureStatus } from '../../../../wire/contents';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';

/** A content in a few words: how it begins, or its files. */
function getBriefHeaderText({ status, description, attachments }: ContentDetailDto) {
  if (status === LectureStatus.Ended) return t('F070_010_text_session_is_over');
  const [first, ...others] = attachments ?? [];
  const text = getDataFromQuill(description).plainTexts.replace(/\n/g, ' ');
  if (text.trim() || !first) return text;
  return storedFileName(first.url) + (others.length > 0 ? ' ...' : '');
}

interface Props {
  content: ContentDetailDto;
  onPress: () => void;
  children: ReactNode;
}

/** Stands over the thread while the content itself is out of sight, and leads back to it. */
export const BriefHeader = ({ content, onPress, children }: Props) => (
  <View style={styles.header}>
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
      <BodyText3 numberOfLines={2} fillWidth>
        {getBriefHeaderText(content) || content.title}
      </BodyText3>
      <Icon name="arrowUp" />
    </Pressable>
    {children}
  </View>
);

const styles = StyleSheet.create({
  header: {
    borderBottomWidth: 1,
    borderColor: ContainerColors.f2f3f7,
    backgroundColor: ContainerColors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});
