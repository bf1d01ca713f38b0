import { StyleSheet, View } from 'react-native';

import { Badge, Blank, NeutralColor, TitleM } from '../../../../components/QuorvelDesign';
import { PostAuthorRow } from '../../../../components/shared/posts/PostAuthorRow';
import { PostBody } from '../../../../components/shared/posts/PostBody';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { FeedbackRoomListResponseDto } from '../../../../wire/records/feedbacks';
import type { PostResponseCommon } from '../../../../wire/records/posts';
import { FeedbackPermission } from '../../../../wire/spaces';
import { FeedbackBanner } from './FeedbackBanner';
import { MakeRoomButton } from './MakeRoomButton';

const { SpacesAtom, UserAtom } = StateAtoms;

/** Who may open a room with a participant: those who answer, and only where participants are known. */
function useMayMakeRoom({ permission, author, isAnonymousFeedback }: PostResponseCommon) {
  const isAdmin = useAtomValue(SpacesAtom.selectedSpace)?.isAdmin ?? false;
  const userId = useAtomValue(UserAtom.state)?.id;
  if (isAnonymousFeedback) return false;
  if (permission === FeedbackPermission.Author) return author?.id === userId;
  return permission === FeedbackPermission.CourseAdmin && isAdmin;
}

interface Props {
  post: PostResponseCommon;
  answer?: FeedbackRoomListResponseDto;
  /** The rooms are for the author alone. */
  isClosed: boolean;
}

/** A feedback post above its rooms. */
export function RoomsHeader({ post, answer, isClosed }: Props) {
  const mayMakeRoom = useMayMakeRoom(post);
  return (
    <View style={styles.header}>
      <PostAuthorRow post={post} />
      <PostBody post={post} holdsDocuments />
      {isClosed ? (
        <View style={styles.blank}>
          <Blank
            icon={picture('ILLUSTRATIONS_SMALL_BLANK_BLOCKED')}
            title={t('feedback_title_cant_read')}
            subTitle_1={t('feedback_content_cant_read')}
          />
        </View>
      ) : (
        <>
          <FeedbackBanner place="list" isAnonymous={post.isAnonymousFeedback} />
          <View style={styles.row}>
            <TitleM>{t('local_navigation_text_feedbackroom')}</TitleM>
            <View style={styles.count}>
              <Badge text={answer?.total ?? 0} backgroundColor={NeutralColor['neutral-0']} />
            </View>
            {mayMakeRoom && <MakeRoomButton postId={post.id} isEnabled={answer?.hasParticipant ?? false} />}
          </View>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: 4, backgroundColor: NeutralColor['neutral-100'] },
  blank: { height: 400 },
  row: { flexDirection: 'row', alignItems: 'center', height: 48, paddingHorizontal: 16 },
  count: { flex: 1, flexDirection: 'row', marginLeft: 8 },
});
