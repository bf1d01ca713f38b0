import { View } from 'react-native';

import { FirstOf } from '../../../../components/shared/attachments/FirstOf';
import { NewImageBubble } from '../../../../components/shared/images/NewImageBubble';
import { AttachmentType } from '../../../../wire/contents';
import type { LectureChatAttachmentDto } from '../../../../wire/records/lectureChats';
import { NewChatFileBubble } from './NewChatFileBubble';

interface Props {
  attachments?: readonly LectureChatAttachmentDto[] | null;
  /** Of a document. */
  width: number;
  onLongPress?: () => void;
}

/** The pictures and the documents of a comment. */
export function Files({ attachments, width, onLongPress }: Props) {
  if (!attachments) return null;
  const pictures = attachments.filter(({ type }) => type === AttachmentType.Image);
  const documents = attachments.filter(({ type }) => type !== AttachmentType.Image);
  return (
    <>
      {pictures.length > 0 && (
        <NewImageBubble dataSource={{ attachments: pictures, type: 'chat' }} delegate={{ onLongPress }} />
      )}
      <FirstOf of={documents}>
        {(file) => (
          <View style={{ width }}>
            <NewChatFileBubble file={file} onLongPress={onLongPress} />
          </View>
        )}
      </FirstOf>
    </>
  );
}
