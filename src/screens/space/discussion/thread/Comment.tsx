import { memo, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { LabelM, NeutralColor } from '../../../../components/QuorvelDesign';
import { Bubble } from '../../../../components/shared/comments/Bubble';
import { DeletedNote } from '../../../../components/shared/comments/DeletedNote';
import { VideoFromUrl } from '../../../../components/shared/videos/VideoFromUrl';
import { getDataFromQuill } from '../../../../services/text/richText';
import { TimeManager } from '../../../../services/TimeManager';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import type { CommentActions } from './actions';
import { AuthorLine } from './AuthorLine';
import { LikeButton } from './LikeButton';
import { isLikedBy } from './likes';
import { Said } from './Said';

interface Props {
  comment: ChatResponseDto;
  /** What it answers, where the thread has that. */
  answered?: ChatResponseDto;
  /** Who is reading. */
  userId?: number;
  /** Said in a feedback room. */
  isInRoom?: boolean;
  actions: CommentActions;
  ref?: Ref<View>;
}

/** One comment of a thread: who says what, and when. */
export const Comment = memo(function Comment({ comment, answered, userId, isInRoom, actions, ref }: Props) {
  const { width } = useWindowDimensions();
  const { author, content, deletedAt, likes, createdAt } = comment;
  const isMine = userId !== undefined && author?.id === userId;
  const link = deletedAt ? undefined : getDataFromQuill(content).firstLink;
  return (
    <View ref={ref} collapsable={!ref} style={[styles.comment, isMine && styles.mine]}>
      <AuthorLine comment={comment} isMine={isMine} isInRoom={isInRoom} />
      {deletedAt ? (
        <Bubble isMine={isMine} grounds={grounds}>
          <DeletedNote isMine={isMine} isByAdmin={comment.isDeletedByAdmin} />
        </Bubble>
      ) : (
        <View style={[styles.said, isMine && styles.saidByMe]}>
          <Said
            comment={comment}
            answered={answered}
            isMine={isMine}
            filesWidth={width - (isInRoom ? 64 : 80)}
            grounds={grounds}
            actions={actions}
          />
          <LikeButton
            count={likes.length}
            isOn={isLikedBy(comment, userId)}
            isMine={isMine}
            onPress={() => actions.like(comment)}
          />
        </View>
      )}
      {link !== undefined && (
        <View style={styles.video}>
          <VideoFromUrl videoLink={link} heightRatio={7} />
        </View>
      )}
      <LabelM color="neutral-40">{TimeManager.getTime(createdAt)}</LabelM>
    </View>
  );
});

const grounds = { mine: NeutralColor['neutral-0'], theirs: NeutralColor['neutral-100'] };

const styles = StyleSheet.create({
  comment: { alignItems: 'flex-start', gap: 6, paddingHorizontal: 16, paddingVertical: 8 },
  mine: { alignItems: 'flex-end' },
  said: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
  saidByMe: { flexDirection: 'row-reverse' },
  video: { alignSelf: 'stretch', borderRadius: 12, overflow: 'hidden' },
});
