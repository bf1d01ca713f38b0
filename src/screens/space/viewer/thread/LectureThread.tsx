import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CaptionText1, HeadingText6 } from '../../../../components/LightDesign';
import { BodyM, BrandColor, CImage, Light } from '../../../../components/QuorvelDesign';
import { createDrafts } from '../../../../components/shared/comments/draft';
import { NewsButton } from '../../../../components/shared/comments/NewsButton';
import { PillLine } from '../../../../components/shared/comments/PillLine';
import { quotedLine } from '../../../../components/shared/comments/quotedLine';
import { answeredBy, keyOf, kindOf, threadRows } from '../../../../components/shared/comments/threadRows';
import { useThreadView } from '../../../../components/shared/comments/useThreadView';
import { writeDay } from '../../../../components/shared/comments/withDays';
import { LoadedList } from '../../../../components/shared/loading/LoadedList';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { KeyboardSpacer, useIsKeyboardShown } from '../../../../platform/keyboard';
import { sessions } from '../../../../platform/sessions';
import { deviceInfo } from '../../../../services/deviceInfo';
import { useFoot } from '../../../../services/overlays/foot';
import { StateAtoms, useAtomValue } from '../../../../state';
import { LectureStatus, LectureType } from '../../../../wire/contents';
import { ContentNotFound } from '../../../../wire/errorCodes';
import type { ContentDetailDto } from '../../../../wire/records/contentDetails';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { NewChatInput } from '../composer/NewChatInput';
import { BriefHeader } from '../header/BriefHeader';
import { ContentHeader } from '../header/ContentHeader';
import { NewChatBubble } from './NewChatBubble';
import { NewPinnedChat } from './NewPinnedChat';
import { useBubbleActions } from './useBubbleActions';
import { useLectureThread } from './useLectureThread';
import { writtenBy } from './writtenBy';

interface Props {
  space: SpaceSummaryDto;
  content: ContentDetailDto;
  /** How many comments to expect; missing until that is known. */
  count?: number;
}

/** What is written beside contents, by their ids. */
const draftBeside = createDrafts();
const none: LectureChatDto[] = [];
const excuses = { [ContentNotFound.code]: 'toast_message_warning_deleted_content' } as const;
const { hidden } = sessions;

/** What is said about a content, live, under the content itself. */
export function LectureThread({ space, content, count }: Props) {
  const { id: userId, language } = useAtomValue(StateAtoms.UserAtom.state) ?? {};
  const { isAdmin } = space;
  const lecturerId = content.lecturer.id;
  const isLecturer = userId === lecturerId;
  const { source, firstNewsId, actions, ...thread } = useLectureThread(content.id, count, space);
  const { chats: comments = none, pinnedChat: pinned = null } = source.data ?? {};
  const rows = threadRows(comments, { above: firstNewsId });
  const draft = draftBeside(String(content.id));
  const isAnswering = useAtomValue(draft.isAnswering);
  const { list, isAtEnd, isReady, onReady, unseen, show, showEnd, followOwn, rowOf } = useThreadView(
    source.data?.chats,
    userId,
  );
  /** The content itself is out of sight. */
  const [isFar, setFar] = useState(false);
  const heights = useRef({ content: 0, brief: 0 });
  // The little room above a keyboard is the thread's.
  const isWriting = useIsKeyboardShown();

  const pinnedId = pinned?.id;
  const showQuoted = (id: number) => show(id, heights.current.brief);
  const touches = useBubbleActions({ isAdmin, isLecturer, pinnedId, actions, draft, show: showQuoted });

  const pinnedLine = pinned && (
    <NewPinnedChat
      pinned={pinned}
      onPress={() => touches.showWhole(pinned)}
      onUnpin={isAdmin || isLecturer ? () => void actions.pin(pinned, false) : undefined}
    />
  );
  const foot = useFoot();
  const isVideo = content.contentType === LectureType.VOD;
  const hasHeader = !isVideo || content.status !== LectureStatus.Ended;
  const header = hasHeader ? (
    <>
      <View onLayout={({ nativeEvent }) => (heights.current.content = nativeEvent.layout.height)}>
        <ContentHeader content={content} />
      </View>
      {pinnedLine}
    </>
  ) : null;
  return (
    <>
      <View {...hidden} style={[styles.room, isAnswering && styles.answering]}>
        <LoadedList
          ref={list}
          of={source}
          rows={() => rows}
          blank={<NoComments />}
          keyExtractor={keyOf}
          getItemType={kindOf}
          renderItem={({ item }) => {
            if (typeof item === 'number') return <PillLine text={writeDay(item, language)} color={Light[200]} />;
            if (!('content' in item)) return <PillLine text={t('Word_New_Message')} color={BrandColor.red} />;
            return (
              <NewChatBubble
                ref={rowOf(item)}
                comment={item}
                answered={answeredBy(item, comments)}
                isMine={item.author.id === userId}
                isPinned={item.id === pinnedId}
                isByLecturer={item.author.id === lecturerId}
                isAdmin={isAdmin}
                actions={touches}
              />
            );
          }}
          recycleItems
          estimatedItemSize={120}
          maintainScrollAtEnd={isReady}
          onReady={onReady}
          onScroll={({ nativeEvent }) => setFar(nativeEvent.contentOffset.y > heights.current.content)}
          scrollEventThrottle={400}
          ListHeaderComponent={header}
          style={styles.list}
        />
        <View
          onLayout={({ nativeEvent }) => (heights.current.brief = nativeEvent.layout.height)}
          style={styles.aboveList}
        >
          {isFar && !isVideo && !isWriting && (
            <BriefHeader content={content} onPress={() => void list.current?.scrollToOffset({ offset: 0 })}>
              {pinnedLine}
            </BriefHeader>
          )}
        </View>
        <View>
          {unseen && !isAtEnd && (
            <NewsButton by={writtenBy(unseen, false)} radius={13} onPress={showEnd}>
              <CaptionText1 color="#ff4438" bold="bold">
                {t('E040_text_new_message')}
              </CaptionText1>
              <BodyM numberOfLines={1}>{quotedLine(unseen)}</BodyM>
            </NewsButton>
          )}
        </View>
        <View onLayout={foot} style={styles.composer}>
          <NewChatInput
            lectureId={content.id}
            mayWrite={actions.mayWrite}
            draft={draft}
            comments={source.data?.chats}
            requests={{
              ...thread.requests,
              write: (comment) => followOwn(thread.requests.write(comment)),
            }}
            anonymity={isAdmin ? 'never' : 'choice'}
            excuse={excuses}
            onSent={thread.add}
            onLateAnswer={() => void thread.refresh()}
          />
        </View>
      </View>
      <KeyboardSpacer offset={-deviceInfo.safeAreaBottomSpace} />
    </>
  );
}

const NoComments = () => (
  <View style={styles.blank}>
    <CImage src={picture('ILLUSTRATIONS_SMILING_MEDIUM_INACTIVE')} size={{ width: 120, height: 120 }} />
    <HeadingText6 color="secondary">{t('F040_010_blank_chat_input')}</HeadingText6>
  </View>
);

const styles = StyleSheet.create({
  // Above a keyboard a video gives way: a line can always be written and sent.
  room: { flex: 1, minHeight: 108 },
  answering: { minHeight: 160 },
  composer: { flexShrink: 1 },
  list: { flex: 1 },
  aboveList: { position: 'absolute', top: 0, left: 0, right: 0 },
  blank: { alignItems: 'center', gap: 12, paddingVertical: 60 },
});
