import { ScrollView, StyleSheet, View } from 'react-native';

import { picture } from '../../../pictures';
import { storedFileName } from '../../../services/files/fileFacts';
import { CImage } from '../../core/CImage';
import { ContainerColors, Light } from '../../core/colors';
import { FetchImage } from '../../core/FetchImage';
import { RemoveButton } from '../../core/RemoveButton';
import { DocumentListItem, type StoredDocument } from './DocumentListItem';
import { FirstOf } from './FirstOf';

interface Props {
  /** Neither of them: attachments to be viewed. */
  attributes?: { isEditing?: boolean; isPreview?: boolean };
  dataSource: { images?: readonly { url: string }[]; documents?: readonly StoredDocument[] };
  delegate?: {
    /** A touch began on a document. */
    clickDocument?: () => void;
    removeDocument?: (url: string) => void;
    removeImage?: (url: string) => void;
  };
}

/** What hangs on a text: its pictures side by side, its documents one under another. */
export function AttachmentsRow({ attributes = {}, dataSource, delegate = {} }: Props) {
  const { isEditing = false } = attributes;
  const { images = [], documents = [] } = dataSource;
  return (
    <View>
      {images.length > 0 && (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={isEditing && styles.editedImages}
        >
          {images.map(({ url }) => (
            <View key={url} style={styles.tile}>
              <FetchImage source={url} style={styles.image} />
              {isEditing && (
                <RemoveButton
                  name={storedFileName(url)}
                  onPress={() => delegate.removeImage?.(url)}
                  style={styles.remove}
                >
                  <CImage src={picture('IC_STATE_REMOVE')} />
                </RemoveButton>
              )}
            </View>
          ))}
        </ScrollView>
      )}
      {documents.length > 0 && (
        <ScrollView
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          style={[styles.documents, isEditing ? styles.editedDocuments : styles.filled]}
          contentContainerStyle={styles.rows}
        >
          <FirstOf of={documents}>
            {(file) => (
              <View onTouchStart={delegate.clickDocument}>
                <DocumentListItem
                  {...attributes}
                  dataSource={{ file }}
                  delegate={{ removeItem: delegate.removeDocument }}
                />
              </View>
            )}
          </FirstOf>
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  editedImages: { paddingHorizontal: 16 },
  tile: { marginRight: 12 },
  image: { width: 104, height: 104, borderRadius: 4 },
  remove: { position: 'absolute', top: 8, right: 8 },
  /** Four rows; more of them scroll. */
  documents: { flexGrow: 0, maxHeight: 176, marginTop: 16, borderRadius: 8 },
  rows: { paddingVertical: 8 },
  filled: { backgroundColor: ContainerColors.f2f3f7 },
  editedDocuments: { marginHorizontal: 16, borderWidth: 2, borderColor: Light[200] },
});
