import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../../api';
import { isNotFound } from '../../../api/failures';
import { Blank, NeutralColor, Page } from '../../../components/QuorvelDesign';
import { ToEndButton } from '../../../components/shared/comments/ToEndButton';
import { LoadedList } from '../../../components/shared/loading/LoadedList';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import type { ListHandle } from '../../../platform/list';
import { useSource } from '../../../services/loading/useSource';
import { navigate, popTo } from '../../../services/navigation/QuorvelNavigationModule';
import type { RouteProps } from '../../../services/navigation/routes';
import { StateAtoms, useAtomValue } from '../../../state';
import type { FeedbackRoomListResponseDto, FeedbackRoomPreview } from '../../../wire/records/feedbacks';
import { FeedbackPermission } from '../../../wire/spaces';
import { PostBar } from './post/PostBar';
import { usePost } from './post/usePost';
import { RoomRow } from './rooms/RoomRow';
import { RoomsHeader } from './rooms/RoomsHeader';

const { SpacesAtom, UserAtom } = StateAtoms;

const SIZE = 20;

/** A feedback post with the rooms in which participants answer it. */
export function SpaceCommunityFeedBackRoomScreen({
  route: { params },
}: RouteProps<'SpaceCommunityFeedBackRoomScreen'>) {
  const isAdmin = useAtomValue(SpacesAtom.selectedSpace)?.isAdmin ?? false;
  const user = useAtomValue(UserAtom.state);
  const { post, spaceId, leave } = usePost(params);
  const postId = post.data?.id;
  const rooms = useSource<FeedbackRoomListResponseDto>({
    of: postId === undefined ? null : [postId],
    every: 3000,
    load: async (signal, reach) => {
      const query = { take: SIZE * (reach + 1) };
      return (await ApiModule.Feedback.GET_feedbackRooms(postId ?? 0, query, { signal })).data;
    },
    // Asked for again, a deleted post says so.
    onFailure: (error) => isNotFound(error) && void post.reload(),
  });
  const list = useRef<ListHandle>(null);

  // Only a card tells other people of the post.
  const isStray = !params.postData && !isAdmin;
  useEffect(() => {
    if (isStray) leave();
  });

  const bar = <PostBar spaceId={spaceId} post={post} onClose={() => popTo('LocalNavigationBar')} onDelete={leave} />;
  const { data } = post;
  if (!data || isStray) return <MissingPage bar={bar} of={post} />;
  const isClosed = data.permission === FeedbackPermission.Author && data.author?.id !== user?.id;
  const open = (room: FeedbackRoomPreview) =>
    navigate('SpaceCommunityFeedbackChatScreen', { postData: data, roomId: room.roomId, roomData: room });
  return (
    <Page>
      {bar}
      <View style={styles.list}>
        <LoadedList
          ref={list}
          of={rooms}
          rows={(answer) => answer.rooms}
          blank={
            isClosed ? (
              <></>
            ) : (
              <View style={styles.blank}>
                <Blank icon={picture('ILLUSTRATIONS_BLANK_DASHBOARD')} subTitle_1={t('blank_text_feedback')} />
              </View>
            )
          }
          keyExtractor={({ index }) => String(index)}
          renderItem={({ item }) => (
            <RoomRow room={item} isAnonymous={data.isAnonymousFeedback} language={user?.language} onPress={open} />
          )}
          recycleItems
          estimatedItemSize={76}
          onEndReached={() => rooms.data && rooms.data.rooms.length < rooms.data.total && void rooms.more()}
          ListHeaderComponent={<RoomsHeader post={data} answer={rooms.data} isClosed={isClosed} />}
          contentContainerStyle={styles.rooms}
        />
        <ToEndButton onPress={() => void list.current?.scrollToEnd({ animated: true })} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: NeutralColor['neutral-90'] },
  blank: { flexGrow: 1, maxHeight: 400 },
  /** Keeps the last room clear of the button. */
  rooms: { paddingBottom: 60 },
});
