import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { storedAddress } from '../../../../components/core/pictureAddress';
import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { FetchImage } from '../../../../components/QuorvelDesign';
import { FirstOf } from '../../../../components/shared/attachments/FirstOf';
import { showPictures } from '../../../../components/shared/images/showPictures';
import { DocumentRow } from '../../../../components/shared/posts/DocumentRow';
import { t } from '../../../../i18n';
import { documentsAmong, picturesAmong } from '../../../../services/files/fileFacts';
import type { AttachmentDto } from '../../../../wire/records/attachments';

const MOST = 4;

/** The pictures of a survey or a question in one row, and its documents below. */
export function AttachmentList({ attachments }: { attachments?: readonly AttachmentDto[] | null }) {
  const pictures = picturesAmong(attachments);
  const documents = documentsAmong(attachments);
  const count = pictures.length;
  if (count + documents.length === 0) return null;
  return (
    <View style={styles.column}>
      {count > 0 && (
        <View style={styles.row}>
          {pictures.slice(0, MOST).map(({ url }, index) => (
            <TouchableOpacity
              key={url}
              accessibilityRole="button"
              accessibilityLabel={t('name_picture', { number: index + 1, count })}
              activeOpacity={0.8}
              onPress={() => showPictures(pictures, index)}
              style={[styles.tile, { aspectRatio: count === 1 ? 2.0456 : 1 }]}
            >
              <FetchImage source={storedAddress(url)} style={StyleSheet.absoluteFill} />
              {count > MOST && index === MOST - 1 && (
                <View style={[StyleSheet.absoluteFill, styles.more]}>
                  <Text style={[textStyles.b_12, styles.moreText]}>{t('postView_button_more')}</Text>
                </View>
              )}
            </TouchableOpacity>
          ))}
        </View>
      )}
      <FirstOf of={documents}>{(document) => <DocumentRow document={document} />}</FirstOf>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 8, marginTop: 22 },
  row: { flexDirection: 'row', gap: 16 },
  tile: { flex: 1, backgroundColor: colorStyles.gray_9B9B9B },
  more: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    backgroundColor: 'rgba(72,72,72,0.8)',
  },
  moreText: { color: colorStyles.white },
});
