import { memo, useState, type Ref } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { CaptionText1, CaptionText2, ContainerColors } from '../../../../components/LightDesign';
import { NeutralColor } from '../../../../components/QuorvelDesign';
import { AuthorPicture } from '../../../../components/shared/authors/AuthorPicture';
import { Bubble } from '../../../../components/shared/comments/Bubble';
import { CommentText } from '../../../../components/shared/comments/CommentText';
import { DeletedNote } from '../../../../components/shared/comments/DeletedNote';
import { isWordless } from '../../../../components/shared/comments/quotedLine';
import { t } from '../../../../i18n';
import { getDataFromQuill } from '../../../../services/text/richText';
import { TimeManager } from '../../../../services/TimeManager';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import { AuthorLine } from './AuthorLine';
import { Files } from './Files';
import type { Mark } from './marking';
import { Marks } from './Marks';
import { NewVideoThumbnail } from './NewVideoThumbnail';
import { writtenBy } from './writtenBy';

export interface BubbleActions {
  showMenu: (comment: LectureChatDto) => void;
  showWhole: (comment: LectureChatDto) => void;
  /** Brings the comment that this one answers into view. */
  show: (id: number) => void;
  mark: (comment: LectureChatDto, mark: Mark) => void;
}

interface Props {
  comment: LectureChatDto;
  /** What it answers, where the thread has that. */
  answered?: LectureChatDto;
  isMine: boolean;
  isPinned: boolean;
  /** Written by the one who gives the content. */
  isByLecturer: boolean;
  /** An administrator reads. */
  isAdmin: boolean;
  actions: BubbleActions;
  ref?: Ref<View>;
}

/** One comment on a content. */
export const NewChatBubble = memo(function NewChatBubble({
  comment,
  answered,
  isMine,
  isAdmin,
  actions,
  ref,
  ...props
}: Props) {
  const { isAnonymous, deletedAt } = comment;
  const [longId, setLongId] = useState<number>();
  const isLong = longId === comment.id;
  const { firstLink } = getDataFromQuill(comment.content);
  return (
    <View ref={ref} collapsable={!ref} style={[styles.row, isMine && styles.myRow]}>
      {!isMine && <AuthorPicture of={writtenBy(comment, isAdmin)} />}
      <View style={[styles.column, isMine && styles.myColumn]}>
        {(!isMine || isAnonymous) && <AuthorLine comment={comment} isMine={isMine} {...props} />}
        {deletedAt ? (
          <Bubble isMine={isMine} grounds={grounds}>
            <DeletedNote isMine={isMine} isByAdmin={comment.isDeletedByAdmin} />
          </Bubble>
        ) : (
          <>
            <Said
              comment={comment}
              answered={answered}
              isMine={isMine}
              actions={actions}
              onLong={() => setLongId(comment.id)}
            />
            {firstLink !== undefined && <NewVideoThumbnail link={firstLink} />}
            <View style={[styles.foot, isMine && styles.myFoot]}>
              <Marks comment={comment} onPress={(mark) => actions.mark(comment, mark)} />
              {isLong && (
                <Pressable accessibilityRole="button" hitSlop={20} onPress={() => actions.showWhole(comment)}>
                  <CaptionText1 bold="bold">{t('Word_More')}</CaptionText1>
                </Pressable>
              )}
            </View>
          </>
        )}
      </View>
    </View>
  );
});

const LINES = 9;
const LINE = 26;

interface SaidProps extends Pick<Props, 'comment' | 'answered' | 'isMine' | 'actions'> {
  /** The text is cut, or as long as a text may be. */
  onLong: () => void;
}

function Said({ comment, answered, isMine, actions, onLong }: SaidProps) {
  const { content, attachments, replyTo, createdAt, id } = comment;
  const { firstLink } = getDataFromQuill(content);
  const { width } = useWindowDimensions();
  const showMenu = () => actions.showMenu(comment);
  return (
    <>
      {(replyTo || !isWordless(comment)) && (
        <View style={[styles.said, isMine && styles.saidByMe]}>
          <Bubble
            isMine={isMine}
            grounds={grounds}
            isWide={firstLink !== undefined}
            style={styles.words}
            content={content}
            quoted={
              replyTo && {
                of: answered ?? replyTo,
                by: answered ? writtenBy(answered, false) : { ...replyTo.author, ...replyTo },
                onPress: () => actions.show(replyTo.id),
              }
            }
            onLongPress={showMenu}
          >
            {/* The row may have been another comment's. */}
            <View key={id} onLayout={({ nativeEvent }) => nativeEvent.layout.height >= LINES * LINE - 1 && onLong()}>
              <CommentText content={content} isMine={isMine} lines={LINES} />
            </View>
          </Bubble>
          <View style={styles.time}>
            <CaptionText2 color="secondary">{TimeManager.getTime(createdAt)}</CaptionText2>
          </View>
        </View>
      )}
      <Files attachments={attachments} width={Math.floor(width * 0.74)} onLongPress={showMenu} />
    </>
  );
}

const grounds = { mine: NeutralColor['neutral-0'], theirs: ContainerColors.f2f3f7 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  myRow: { justifyContent: 'flex-end' },
  column: { flexShrink: 1, alignItems: 'flex-start', gap: 6 },
  myColumn: { alignItems: 'flex-end' },
  said: { flexDirection: 'row', alignItems: 'flex-end', gap: 8, maxWidth: '100%' },
  words: { flexShrink: 1 },
  time: { flexShrink: 0 },
  saidByMe: { flexDirection: 'row-reverse' },
  foot: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', justifyContent: 'space-between' },
  myFoot: { flexDirection: 'row-reverse' },
});
