import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../../api';
import { isNotFound } from '../../../api/failures';
import type { RequestOptions } from '../../../api/request';
import { CImage, NeutralColor } from '../../../components/QuorvelDesign';
import type { Anonymity } from '../../../components/shared/comments/useIdentity';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import { PostAuthorRow } from '../../../components/shared/posts/PostAuthorRow';
import { PostBody } from '../../../components/shared/posts/PostBody';
import { picture } from '../../../pictures';
import { useSource } from '../../../services/loading/useSource';
import type { RouteProps } from '../../../services/navigation/routes';
import { useReplace } from '../../../services/navigation/useLeave';
import { StateAtoms, store, useAtomValue } from '../../../state';
import { PostType } from '../../../wire/posts';
import type { ChatResponseDto } from '../../../wire/records/chats';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { PostBar } from './post/PostBar';
import { PostReactions } from './post/PostReactions';
import { usePost } from './post/usePost';
import { Thread } from './thread/Thread';
import { commentsOf } from './threadRequests';
import { useReadPosition } from './useReadPosition';

const { SpacesAtom, UserAtom } = StateAtoms;

const POLL = 3000;
/** How many more comments are asked for than the post counts: it doesn't count deleted ones, but the thread shows them. */
const SPARE = 40;

/** The author of an anonymous post also comments on it anonymously. */
function useAnonymity(post?: PostResponseCommon): Anonymity {
  const userId = useAtomValue(UserAtom.state)?.id;
  if (useAtomValue(SpacesAtom.selectedSpace)?.isAdmin) return 'never';
  return post?.nickname && post.author?.id === userId ? 'anonymous' : 'choice';
}

async function loadComments(postId: number, take: number, options: RequestOptions): Promise<ChatResponseDto[]> {
  const { data } = await ApiModule.Chat.GET_chats({ postId, take }, options);
  // A full answer may have left out the oldest ones.
  return data.length < take ? data : loadComments(postId, take * 2, options);
}

/** All comments of a post. */
function useComments(post: PostResponseCommon | undefined, onGone: () => void) {
  const comments = useSource<ChatResponseDto[]>({
    of: post ? [post.id] : null,
    every: POLL,
    load: (signal) => {
      const known = Math.max(post?.chatCount ?? 0, comments.data?.length ?? 0);
      return loadComments(post?.id ?? 0, known + SPARE, { signal });
    },
    onFailure: (error) => isNotFound(error) && onGone(),
  });
  return comments;
}

/** A post with all that people say about it. */
export function SpaceCommunityDetailScreen({ route: { params } }: RouteProps<'SpaceCommunityDetailScreen'>) {
  const { roomId, ...target } = params;
  const { postIndex, isNewsFeedCourseId } = target;
  const isFromList = target.postData !== undefined;
  const replace = useReplace();
  const { post, spaceId, leave } = usePost({
    ...target,
    every: isFromList ? POLL : undefined,
    onPost: ({ type }) => {
      // Links and notifications don't tell what kind of post they lead to.
      if (type !== PostType.Feedback) return;
      const isLeading = store.get(SpacesAtom.selectedSpace)?.isAdmin && !roomId;
      const name = isLeading ? 'SpaceCommunityFeedBackRoomScreen' : 'SpaceCommunityFeedbackChatScreen';
      replace(name, { postIndex, isNewsFeedCourseId, roomId });
    },
  });
  const shown = post.data?.type === PostType.Feedback ? undefined : post.data;
  const postId = shown?.id ?? 0;
  // Asked for again, a deleted post says so.
  const comments = useComments(shown, () => void post.reload());
  const lastReadId = useReadPosition(isFromList ? shown?.id : undefined, comments.data);
  const anonymity = useAnonymity(shown);
  const pull = {
    ...comments.pull,
    onRefresh: () => {
      void post.reload();
      comments.pull.onRefresh();
    },
  };

  const bar = <PostBar isHintBrief spaceId={spaceId} post={post} onClose={leave} onDelete={leave} />;
  if (!shown || spaceId === undefined) return <MissingPage bar={bar} of={post} />;
  return (
    <Thread
      bar={bar}
      header={
        <View style={styles.post}>
          <PostAuthorRow post={shown} />
          <PostBody post={shown} hasPlayers />
          <PostReactions spaceId={spaceId} post={shown} />
        </View>
      }
      blank={
        <View style={styles.blank}>
          <CImage src={picture('ILLUSTRATIONS_LARGE_BLANK_EMOJI_SMILING_GRAY')} size={{ width: 120, height: 120 }} />
        </View>
      }
      comments={{ ...comments, pull }}
      requests={commentsOf(postId)}
      writing={{ place: `post ${postId}`, anonymity }}
      lastReadId={lastReadId}
    />
  );
}

const styles = StyleSheet.create({
  post: { backgroundColor: NeutralColor['neutral-100'] },
  blank: { flexGrow: 1, maxHeight: 400, alignItems: 'center', justifyContent: 'center' },
});
