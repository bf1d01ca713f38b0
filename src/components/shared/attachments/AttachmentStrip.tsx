import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { extensionOf, imageAttachmentValidator, storedFileName } from '../../../services/files/fileFacts';
import { RemoveButton } from '../../core/RemoveButton';
import { BodyL, BodyM, FetchImage, Icon, NeutralColor } from '../../QuorvelDesign';
import type { StoredDocument } from './DocumentListItem';

interface Props<File> {
  files: readonly File[];
  onRemove: (file: File) => void;
  /** The room around the row. */
  style?: StyleProp<ViewStyle>;
}

const nameOf = ({ name, url }: StoredDocument) => name ?? storedFileName(url);

/** What hangs on something that is being written, each to be taken out again. */
export function AttachmentStrip<File extends StoredDocument>({ files, onRemove, style }: Props<File>) {
  const strip = useRef<ScrollView>(null);
  const length = useRef(0);
  /** What is added to others comes into view. */
  const follow = (newLength: number) => {
    if (length.current > 0 && newLength > length.current) strip.current?.scrollToEnd();
    length.current = newLength;
  };
  if (files.length === 0) return null;
  return (
    <ScrollView
      ref={strip}
      horizontal
      onContentSizeChange={follow}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={[styles.row, style]}
    >
      {files.map((file, index) => (
        <View key={index}>
          {imageAttachmentValidator(file.url) ? (
            <FetchImage source={file.url} style={styles.picture} />
          ) : (
            <Document file={file} />
          )}
          <RemoveButton name={nameOf(file)} onPress={() => onRemove(file)} style={styles.remove}>
            <Icon name="xInCircle" size={18} solid />
          </RemoveButton>
        </View>
      ))}
    </ScrollView>
  );
}

const Document = ({ file }: { file: StoredDocument }) => (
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
  row: { gap: 8 },
  picture: { width: 64, height: 64, borderRadius: 4 },
  document: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: 203,
    height: 64,
    paddingLeft: 12,
    paddingRight: 32,
    borderWidth: 2,
    borderRadius: 4,
    borderColor: NeutralColor['neutral-80'],
    backgroundColor: NeutralColor['neutral-95'],
  },
  texts: { flex: 1 },
  remove: { position: 'absolute', top: 6, right: 6, borderRadius: 9, backgroundColor: NeutralColor['neutral-100'] },
});
