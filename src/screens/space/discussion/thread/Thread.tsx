import type { ReactElement, ReactNode } from 'react';

import { inBackground } from '../../../../api/failures';
import { BodyM, SubColor } from '../../../../components/QuorvelDesign';
import { askToDelete, withoutComment } from '../../../../components/shared/comments/deletion';
import { PillLine } from '../../../../components/shared/comments/PillLine';
import { quotedLine } from '../../../../components/shared/comments/quotedLine';
import { answeredBy, keyOf, kindOf, threadRows } from '../../../../components/shared/comments/threadRows';
import { ToEndButton } from '../../../../components/shared/comments/ToEndButton';
import type { Anonymity } from '../../../../components/shared/comments/useIdentity';
import { useThreadView } from '../../../../components/shared/comments/useThreadView';
import { writeDay } from '../../../../components/shared/comments/withDays';
import { LoadedList } from '../../../../components/shared/loading/LoadedList';
import { ThreadPage } from '../../../../components/shared/pages/ThreadPage';
import { t } from '../../../../i18n';
import { useSpoken } from '../../../../platform/reader';
import type { Source } from '../../../../services/loading/useSource';
import { orTell } from '../../../../services/overlays/tell';
import { StateAtoms, useAtomValue } from '../../../../state';
import { PostExceptionCode } from '../../../../wire/exceptionCodes';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import { WritingChatModal } from '../composer/WritingChatModal';
import type { DiscussionRequests } from '../threadRequests';
import type { CommentActions } from './actions';
import { Comment } from './Comment';
import { draftAt } from './drafts';
import { isLikedBy, withLike } from './likes';
import { NewsBanner } from './NewsBanner';

interface Props {
  bar: ReactNode;
  /** Stands above the comments, and moves with them. */
  header: ReactElement | null;
  blank: ReactElement;
  comments: Source<ChatResponseDto[]>;
  requests: DiscussionRequests;
  /** Missing while nobody can write here. `place` is the key of the draft, such as "post 12". */
  writing?: { place: string; anonymity: Anonymity; isWaiting?: boolean };
  /** Runs with the id of the room after each message, since the first one makes the room. */
  onRoom?: (roomId: number) => void;
  /** Where this person stopped reading. */
  lastReadId?: number;
  /** A conversation of two: it opens at its end. */
  isRoom?: boolean;
}

/** The answer to a new comment may lack fields that the thread needs. */
const isWhole = ({ id, content, attachments, likes, createdAt }: Partial<ChatResponseDto>) =>
  [id, content, attachments, likes, createdAt].every((one) => one !== undefined);

const none: ChatResponseDto[] = [];

/** Whoever waits with a screen reader for an answer hears it come; whoever writes meanwhile still hears their own letters. */
function Arrival({ comment }: { comment: ChatResponseDto }) {
  useSpoken(quotedLine(comment), 'low');
  return null;
}

const excuses = { [PostExceptionCode.NotFound]: 'toast_error_deleted_post' } as const;

/** The comments under a post or in a feedback room, with the field for new ones. */
export function Thread({ bar, header, blank, comments, requests, writing, lastReadId, onRoom, isRoom = false }: Props) {
  const { id: userId, language } = useAtomValue(StateAtoms.UserAtom.state) ?? {};
  const { change, amend, reload } = comments;
  const said = comments.data ?? none;
  const rows = threadRows(said, { below: lastReadId });
  const draft = draftAt(writing?.place ?? '');
  const { answer, edit } = draft;
  const { list, isAtEnd, isReady, onReady, unseen, show, showEnd, followOwn, rowOf } = useThreadView(
    comments.data,
    userId,
  );

  const remove = async (comment: ChatResponseDto) => {
    if (!(await askToDelete(comment))) return;
    const { id } = comment;
    const show = withoutComment(comment);
    await orTell(change({ about: `comment ${id}`, to: 'gone', show, send: () => requests.remove(id) }));
  };
  const actions: CommentActions = {
    answer,
    edit,
    show,
    remove: (comment) => void remove(comment),
    like: (comment) => {
      if (userId === undefined) return;
      const { id } = comment;
      const isLiked = !isLikedBy(comment, userId);
      const shown = (all: ChatResponseDto[]) =>
        all.map((one) => (one.id === id ? withLike(one, userId, isLiked) : one));
      inBackground(change({ about: `like ${id}`, to: isLiked, show: shown, send: () => requests.like(id, isLiked) }));
    },
  };
  return (
    <ThreadPage
      bar={bar}
      composer={
        writing && (
          <WritingChatModal
            {...writing}
            key={writing.place}
            draft={draft}
            comments={comments.data}
            isEmptyRoom={isRoom && said.length === 0}
            requests={{
              ...requests,
              write: (comment) => followOwn(requests.write(comment)),
              edit: async (id, content) => {
                await requests.edit(id, content);
                amend((all) => all.map((one) => (one.id === id ? { ...one, content, isEdited: true } : one)));
              },
            }}
            excuse={excuses}
            onSent={async (comment) => {
              if (comment?.roomId) onRoom?.(comment.roomId);
              if (!comment || !isWhole(comment)) return reload();
              return amend((all) => (all.some(({ id }) => id === comment.id) ? all : [...all, comment]));
            }}
            onLateAnswer={() => void reload()}
          />
        )
      }
    >
      <LoadedList
        ref={list}
        of={comments}
        rows={() => rows}
        blank={blank}
        keyExtractor={keyOf}
        getItemType={kindOf}
        renderItem={({ item }) => {
          if (typeof item === 'number')
            return (
              <BodyM textAlign="center" color="neutral-40" margin={{ top: 10, bottom: 10 }}>
                {writeDay(item, language)}
              </BodyM>
            );
          if (!('content' in item))
            return <PillLine text={t('message_pattern_text_read_here')} color={SubColor['sub-magenta']} />;
          return (
            <Comment
              ref={rowOf(item)}
              comment={item}
              answered={answeredBy(item, said)}
              userId={userId}
              isInRoom={isRoom}
              actions={actions}
            />
          );
        }}
        recycleItems
        estimatedItemSize={120}
        maintainScrollAtEnd={isReady}
        onReady={onReady}
        initialScrollAtEnd={isRoom}
        ListHeaderComponent={header}
      />
      {isRoom && unseen && <Arrival key={unseen.id} comment={unseen} />}
      {unseen && !isAtEnd && <NewsBanner comment={unseen} onPress={showEnd} />}
      {!unseen && !isAtEnd && said.length > 0 && <ToEndButton onPress={showEnd} />}
    </ThreadPage>
  );
}
