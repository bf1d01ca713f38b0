import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyL, BodyM, FetchImage, Icon, NeutralColor } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { extensionOf, imageAttachmentValidator, storedFileName } from '../../../../services/files/fileFacts';
import type { ComposerAttachment } from '../../../../state/SpacesAtom';
import { RemoveMark } from '../tags/TagChip';
import type { Composer } from './useComposer';

const nameOf = ({ name, url }: ComposerAttachment) => name ?? storedFileName(url);

/** The pictures and files of the post, each to be taken out again. */
export function AttachmentList({ form: { attachments }, change }: Composer) {
  if (attachments.length === 0) return null;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {attachments.map((file, index) => (
        <View key={index}>
          {imageAttachmentValidator(file.url) ? (
            <FetchImage source={file.url} style={styles.picture} />
          ) : (
            <Document file={file} />
          )}
          <View style={styles.remove}>
            <RemoveMark
              name={t('name_remove', { name: nameOf(file) })}
              onPress={() =>
                change((before) => ({ attachments: before.attachments.filter((other) => other !== file) }))
              }
            />
          </View>
        </View>
      ))}
    </ScrollView>
  );
}

const Document = ({ file }: { file: ComposerAttachment }) => (
  <View style={styles.document}>
    <Icon name="clip" />
    <View style={styles.texts}>
      <BodyL numberOfLines={1}>{nameOf(file)}</BodyL>
      <BodyM color="neutral-40">
        {`${extensionOf(nameOf(file)).toUpperCase()}•${Math.round(Number(file.size) / 1000)}KB`}
      </BodyM>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { gap: 8, paddingBottom: 12 },
  picture: { width: 64, height: 64, borderRadius: 4 },
  document: {
    flexDirection: 'row',
    alignItems: 'center',
    width: 203,
    height: 64,
    paddingLeft: 12,
    paddingRight: 32,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: NeutralColor['neutral-80'],
    backgroundColor: NeutralColor['neutral-95'],
  },
  texts: { flex: 1, marginLeft: 8 },
  remove: { position: 'absolute', top: 6, right: 6 },
});
