import { View, type ViewStyle } from 'react-native';

import { documentsAmong } from '../../../services/files/fileFacts';
import type { AttachmentDto } from '../../../wire/records/attachments';
import { DocumentRow } from '../posts/DocumentRow';
import { PictureTiles } from '../posts/PictureTiles';

interface Props {
  attachments?: readonly AttachmentDto[];
  width: number;
  /** The frame of each document. */
  frame?: ViewStyle;
  onLongPress?: () => void;
}

/** The pictures and the documents of a comment. */
export const CommentFiles = ({ attachments = [], width, frame, onLongPress }: Props) => (
  <>
    <PictureTiles attachments={attachments} width={width} onLongPress={onLongPress} />
    {documentsAmong(attachments).map((document) => (
      <View key={document.url} style={[frame, { width }]}>
        <DocumentRow document={document} onLongPress={onLongPress} />
      </View>
    ))}
  </>
);
