import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Blank, NeutralColor } from '../../../components/QuorvelDesign';
import type { Anonymity } from '../../../components/shared/comments/useIdentity';
import { PostAuthorRow } from '../../../components/shared/posts/PostAuthorRow';
import { PostBody } from '../../../components/shared/posts/PostBody';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { popTo } from '../../../services/navigation/QuorvelNavigationModule';
import type { RoomTarget, RouteProps } from '../../../services/navigation/routes';
import { StateAtoms, store, useAtomValue } from '../../../state';
import type { ChatResponseDto } from '../../../wire/records/chats';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { Permission } from '../../../wire/spaces';
import { PostBar } from './post/PostBar';
import { usePost } from './post/usePost';
import { FeedbackBanner } from './rooms/FeedbackBanner';
import { RoomBar } from './rooms/RoomBar';
import { useMessages } from './rooms/useMessages';
import { draftAt, roomMadeAt } from './thread/drafts';
import { Thread } from './thread/Thread';
import { messagesOf } from './threadRequests';

/** Shown again for another room, the route is mounted anew, so that nothing of the first one is sent there. */
export function SpaceCommunityFeedbackChatScreen({
  route: { params },
}: RouteProps<'SpaceCommunityFeedbackChatScreen'>) {
  const { postId, postIndex, roomId, initialMemberData } = params;
  return <Room key={[postId, postIndex, roomId, initialMemberData?.userId].join()} {...params} />;
}

function anonymityIn(post: PostResponseCommon | undefined, isAdmin: boolean): Anonymity {
  if (isAdmin) return 'never';
  return post?.isAnonymousFeedback ? 'anonymous' : 'named';
}

const newRoom = (participantId?: number, postId?: number) => `new room of ${participantId} under ${postId}`;

/** The private conversation between a participant and the administrators. */
function Room(target: RoomTarget) {
  const { postData, initialMemberData } = target;
  const postIndex = target.postIndex ?? postData?.index;
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  const isAdmin = space?.isAdmin ?? false;
  const initiorId = initialMemberData?.userId;
  const made = roomMadeAt([target.isNewsFeedCourseId ?? space?.id, postIndex, target.postId, initiorId].join());
  const madeRoomId = useAtomValue(made);
  // Links carry it as a text.
  const roomId = target.roomId ? Number(target.roomId) : madeRoomId;
  const { post, spaceId, leave } = usePost({ ...target, postIndex });
  const postId = post.data?.id ?? target.postId;
  const messages = useMessages({
    postId,
    roomId,
    isNew: initialMemberData !== undefined && roomId === undefined,
    // Asked for again, a deleted post says so.
    onGone: () => void post.reload(),
  });
  // Until the post is known there are no messages to ask for.
  const shown =
    postId === undefined && post.is === 'failed'
      ? { ...messages, is: post.is, data: undefined, error: post.error, reload: post.reload, pull: post.pull }
      : messages;

  const [place] = useState(() => {
    if (!isAdmin) return `own room under ${spaceId} ${postIndex}`;
    return target.roomId ? `room ${target.roomId}` : newRoom(initiorId, target.postId);
  });
  // Where a first message was half written, the participant may have come first.
  const isParticipant = ({ author }: ChatResponseDto) => author?.role?.permission === Permission.Participant;
  const initiatorId = isAdmin ? messages.data?.find(isParticipant)?.author?.id : undefined;
  useEffect(() => {
    if (initiatorId) draftAt(place).adopt(draftAt(newRoom(initiatorId, postId)));
  }, [place, initiatorId, postId]);

  const back = () => popTo('SpaceCommunityFeedBackRoomScreen', postIndex === undefined ? undefined : { postIndex });
  return (
    <Thread
      isRoom
      bar={
        isAdmin ? (
          <RoomBar postId={postId} target={target} onBack={back} />
        ) : (
          <PostBar spaceId={spaceId} post={post} onClose={leave} onDelete={leave} />
        )
      }
      header={
        isAdmin || !post.data ? null : (
          <View style={styles.post}>
            <PostAuthorRow post={post.data} />
            <PostBody post={post.data} />
            <FeedbackBanner place="room" isAnonymous={post.data.isAnonymousFeedback} />
          </View>
        )
      }
      blank={
        <View style={styles.blank}>
          <Blank
            icon={picture('ILLUSTRATIONS_LARGE_BLANK_EMOJI_SMILING_GRAY')}
            subTitle_1={t('F040_010_blank_chat_input')}
          />
        </View>
      }
      comments={shown}
      requests={messagesOf({ postId: postId ?? 0, roomId, initiorId })}
      onRoom={(id) => {
        store.set(made, id);
        draftAt(`room ${id}`, draftAt(place));
      }}
      writing={{
        place,
        anonymity: anonymityIn(post.data, isAdmin),
        // Only the post tells participants whether they may be known here.
        isWaiting: postId === undefined || !(isAdmin || post.data || initialMemberData),
      }}
    />
  );
}

const styles = StyleSheet.create({
  post: { backgroundColor: NeutralColor['neutral-100'] },
  blank: { flexGrow: 1, maxHeight: 400 },
});
