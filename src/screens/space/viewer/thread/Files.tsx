import { View } from 'react-native';

import { PictureTiles } from '../../../../components/shared/posts/PictureTiles';
import { documentsAmong } from '../../../../services/files/fileFacts';
import type { AttachmentDto } from '../../../../wire/records/attachments';
import { NewChatFileBubble } from './NewChatFileBubble';

interface Props {
  attachments?: readonly AttachmentDto[];
  width: number;
  onLongPress?: () => void;
}

/** The pictures and the documents of a comment. */
export const Files = ({ attachments = [], width, onLongPress }: Props) => (
  <>
    <PictureTiles attachments={attachments} width={width} onLongPress={onLongPress} />
    {documentsAmong(attachments).map((file) => (
      <View key={file.url} style={{ width }}>
        <NewChatFileBubble file={file} onLongPress={onLongPress} />
      </View>
    ))}
  </>
);
