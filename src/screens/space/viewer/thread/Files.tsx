import { View } from 'react-native';

import { NewImageBubble } from '../../../../components/shared/images/NewImageBubble';
import { documentsAmong, picturesAmong } from '../../../../services/files/fileFacts';
import type { AttachmentDto } from '../../../../wire/records/attachments';
import { NewChatFileBubble } from './NewChatFileBubble';

interface Props {
  attachments?: readonly AttachmentDto[];
  /** Of a document. */
  width: number;
  onLongPress?: () => void;
}

/** The pictures and the documents of a comment. */
export function Files({ attachments = [], width, onLongPress }: Props) {
  const pictures = picturesAmong(attachments);
  return (
    <>
      {pictures.length > 0 && (
        <NewImageBubble dataSource={{ attachments: pictures, type: 'chat' }} delegate={{ onLongPress }} />
      )}
      {documentsAmong(attachments).map((file) => (
        <View key={file.url} style={{ width }}>
          <NewChatFileBubble file={file} onLongPress={onLongPress} />
        </View>
      ))}
    </>
  );
}
