import { StyleSheet, View } from 'react-native';

import { NeutralColor } from '../../../../components/QuorvelDesign';
import { FirstOf } from '../../../../components/shared/attachments/FirstOf';
import { Bubble } from '../../../../components/shared/comments/Bubble';
import { CommentText } from '../../../../components/shared/comments/CommentText';
import { isWordless } from '../../../../components/shared/comments/quotedLine';
import { DocumentRow } from '../../../../components/shared/posts/DocumentRow';
import { PictureTiles } from '../../../../components/shared/posts/PictureTiles';
import { documentsAmong } from '../../../../services/files/fileFacts';
import { getDataFromQuill } from '../../../../services/text/richText';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import type { CommentActions } from './actions';
import { showCommentMenu } from './showCommentMenu';

interface Props {
  comment: ChatResponseDto;
  answered?: ChatResponseDto;
  isMine: boolean;
  /** The room for pictures and documents: the like button stands beside them. */
  filesWidth: number;
  grounds: { mine: string; theirs: string };
  actions: CommentActions;
}

/** What a comment says and holds. Held down, it offers what can be done with it. */
export function Said({ comment, answered, isMine, filesWidth, grounds, actions }: Props) {
  const { content, attachments, replyTo } = comment;
  const { firstLink } = getDataFromQuill(content);
  const documents = documentsAmong(attachments);
  const showMenu = () => showCommentMenu(comment, actions);
  return (
    <View style={[styles.column, isMine && styles.mine]}>
      {(replyTo || !isWordless(comment)) && (
        <Bubble
          isMine={isMine}
          grounds={grounds}
          isWide={firstLink !== undefined}
          content={content}
          quoted={replyTo && { of: replyTo, by: answered ?? replyTo, onPress: () => actions.show(replyTo.id) }}
          onLongPress={showMenu}
        >
          <CommentText content={content} isMine={isMine} />
        </Bubble>
      )}
      <PictureTiles attachments={attachments} width={filesWidth} onLongPress={showMenu} />
      <FirstOf of={documents}>
        {(document) => (
          <View style={[styles.document, { width: filesWidth }]}>
            <DocumentRow document={document} onLongPress={showMenu} />
          </View>
        )}
      </FirstOf>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: 4 },
  mine: { alignItems: 'flex-end' },
  document: {
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: NeutralColor['neutral-80'],
    backgroundColor: NeutralColor['neutral-95'],
  },
});
