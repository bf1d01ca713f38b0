import { useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { HeadingText6 } from '../../../../components/LightDesign';
import { CImage } from '../../../../components/QuorvelDesign';
import { keyOf, kindOf, threadRows, type ThreadRow } from '../../../../components/shared/comments/threadRows';
import { useTargets } from '../../../../components/shared/comments/useTargets';
import { useThreadView } from '../../../../components/shared/comments/useThreadView';
import { LoadedList } from '../../../../components/shared/loading/LoadedList';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { KeyboardSpacer } from '../../../../platform/keyboard';
import { sessions } from '../../../../platform/sessions';
import { deviceInfo } from '../../../../services/deviceInfo';
import { StateAtoms, useAtomValue } from '../../../../state';
import { LectureStatus, LectureType } from '../../../../wire/contents';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { NewChatInput } from '../composer/NewChatInput';
import { BriefHeader } from '../header/BriefHeader';
import { ContentHeader } from '../header/ContentHeader';
import { DayLine, NewsLine } from './dividers';
import { hideUnnamed } from './hideUnnamed';
import { NewChatBubble } from './NewChatBubble';
import { NewCommentButton } from './NewCommentButton';
import { NewPinnedChat } from './NewPinnedChat';
import { useBubbleActions } from './useBubbleActions';
import { useLectureThread } from './useLectureThread';

interface Props {
  space: SpaceSummaryDto;
  content: ContentDetailDto;
  /** How many comments to expect; missing until that is known. */
  count?: number;
}

const none: LectureChatDto[] = [];
const { hide } = sessions;

/** What is said about a content, live, under the content itself. */
export function LectureThread({ space, content, count }: Props) {
  const user = useAtomValue(StateAtoms.UserAtom.state);
  const { isAdmin } = space;
  const lecturerId = content.lecturer.id;
  const isLecturer = user?.id === lecturerId;
  /** Others' first comment since the screen was opened: the news begin there. */
  const [firstNewsId, setFirstNewsId] = useState<number>();
  const userId = user?.id;
  const greet = useCallback(
    (comment: LectureChatDto) => {
      if (comment.author.id !== userId) setFirstNewsId((known) => known ?? comment.id);
    },
    [userId],
  );
  const { source, actions } = useLectureThread({ lectureId: content.id, count, onNews: greet }, space);
  const comments = source.data?.chats ?? none;
  const pinned = source.data?.pinnedChat ?? null;
  const targets = useTargets(comments);
  const { list, isAtEnd, isFollowing, follow, news, show, showEnd } = useThreadView(source.data?.chats, userId);
  const [isFar, setFar] = useState(false);

  const rows = useMemo(() => threadRows(hideUnnamed(comments), { above: firstNewsId }), [comments, firstNewsId]);

  const touches = useBubbleActions({ userId, isAdmin, isLecturer, pinnedId: pinned?.id, actions, targets, show });
  const renderItem = useMemo(
    () =>
      function LectureRow({ item }: { item: ThreadRow<LectureChatDto> }) {
        if (typeof item === 'number') return <DayLine day={item} />;
        if (!('content' in item)) return <NewsLine />;
        return (
          <NewChatBubble
            comment={item}
            isMine={item.author.id === userId}
            isPinned={item.id === pinned?.id}
            isByLecturer={item.author.id === lecturerId}
            isAdmin={isAdmin}
            actions={touches}
          />
        );
      },
    [userId, pinned?.id, lecturerId, isAdmin, touches],
  );

  const pinnedLine = pinned && (
    <NewPinnedChat
      pinned={pinned}
      onPress={() => touches.showWhole(pinned)}
      onUnpin={isAdmin || isLecturer ? () => void actions.pin(pinned, false) : undefined}
    />
  );
  const isVideo = content.contentType === LectureType.VOD;
  const hasHeader = !isVideo || content.status !== LectureStatus.Ended;
  return (
    <View ref={hide} style={styles.room}>
      <LoadedList
        ref={list}
        of={source}
        rows={() => rows}
        blank={<NoComments />}
        keyExtractor={keyOf}
        getItemType={kindOf}
        renderItem={renderItem}
        recycleItems
        estimatedItemSize={120}
        maintainScrollAtEnd={isFollowing}
        onReady={follow}
        onScroll={({ nativeEvent }) => setFar(nativeEvent.contentOffset.y > deviceInfo.size.height / 2)}
        scrollEventThrottle={400}
        ListHeaderComponent={
          hasHeader ? (
            <>
              <ContentHeader content={content} />
              {pinnedLine}
            </>
          ) : null
        }
        keyboardShouldPersistTaps="handled"
        style={styles.list}
      />
      {isFar && !isVideo && (
        <BriefHeader content={content} onPress={() => void list.current?.scrollToOffset({ offset: 0 })}>
          {pinnedLine}
        </BriefHeader>
      )}
      <View>
        {news && !isAtEnd && <NewCommentButton comment={news} onPress={showEnd} />}
        <NewChatInput lectureId={content.id} isAdmin={isAdmin} targets={targets} actions={actions} />
      </View>
      <KeyboardSpacer offset={-deviceInfo.safeAreaBottomSpace} />
    </View>
  );
}

const NoComments = () => (
  <View style={styles.blank}>
    <CImage src={picture('ILLUSTRATIONS_SMILING_MEDIUM_INACTIVE')} size={{ width: 120, height: 120 }} />
    <HeadingText6 color="secondary">{t('F040_010_blank_chat_input')}</HeadingText6>
  </View>
);

const styles = StyleSheet.create({
  room: { flex: 1 },
  list: { flex: 1 },
  blank: { alignItems: 'center', gap: 12, paddingVertical: 60 },
});
