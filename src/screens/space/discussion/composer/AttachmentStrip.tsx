import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { BodyM, FetchImage, Icon, LabelL, NeutralColor } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { imageAttachmentValidator } from '../../../../services/files/fileFacts';
import type { PickedFile } from '../../../../services/files/PickedFile';

interface Props {
  files: readonly PickedFile[];
  onRemove: (file: PickedFile) => void;
}

/** What hangs on a comment that is being written. */
export const AttachmentStrip = ({ files, onRemove }: Props) => (
  <ScrollView horizontal keyboardShouldPersistTaps="handled" contentContainerStyle={styles.strip}>
    {files.map((file) => (
      <View key={file.url}>
        {imageAttachmentValidator(file.url) ? (
          <FetchImage source={file.url} style={styles.picture} />
        ) : (
          <Document file={file} />
        )}
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('name_remove', { name: file.name })}
          hitSlop={12}
          onPress={() => onRemove(file)}
          style={styles.remove}
        >
          <Icon name="xInCircle" size={18} solid />
        </Pressable>
      </View>
    ))}
  </ScrollView>
);

const Document = ({ file: { name, content_type, size } }: { file: PickedFile }) => (
  <View style={styles.document}>
    <Icon name="clip" />
    <View style={styles.texts}>
      <LabelL numberOfLines={1}>{name}</LabelL>
      <BodyM color="neutral-40">{`${content_type.toUpperCase()}•${Math.round(size / 1000)}KB`}</BodyM>
    </View>
  </View>
);

const styles = StyleSheet.create({
  strip: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  picture: { width: 64, height: 64, borderRadius: 8 },
  document: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: 203,
    height: 64,
    paddingLeft: 12,
    paddingRight: 24,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: NeutralColor['neutral-80'],
  },
  texts: { flex: 1 },
  remove: { position: 'absolute', top: 4, right: 4, borderRadius: 9, backgroundColor: NeutralColor['neutral-100'] },
});
