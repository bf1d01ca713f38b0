import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { openPost } from '../../../services/posts/openPost';
import { reactionsTo, type Reaction } from '../../../services/posts/reactions';
import { getNumberFormat } from '../../../services/text/numbers';
import { PostType } from '../../../wire/posts';
import type { NewsfeedItem } from '../../../wire/records/postAnswers';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { BodyM, FetchImage, Icon, NewTouchableScale, SvgImage } from '../../QuorvelDesign';
import { AuthorPicture } from '../authors/AuthorPicture';
import { logoOrDefault } from '../spaces/logoOrDefault';
import { CardBody } from './CardBody';
import { CardHeader } from './CardHeader';
import { card } from './cardLook';
import { filterBy } from './filterBy';
import { PinnedCard } from './PinnedCard';
import { PostChips } from './PostChips';
import { ReactionButton } from './ReactionButton';

interface Props {
  dataSource: PostResponseCommon;
  /** The small form above the list of a space. */
  isPinned?: boolean;
  /** The post's space, where posts of several stand together. */
  courseData?: NewsfeedItem['course'];
  /** Must stay the same from one drawing to the next, or every card is drawn again. */
  delegate: {
    pressThreeDotButton?: (post: PostResponseCommon) => void;
    /** Takes the place of opening it in the open space. */
    open?: (post: PostResponseCommon) => void;
    pressReaction: (post: PostResponseCommon, reaction: Reaction) => void;
  };
}

/** A post as lists show it. */
export const SpaceListItem = memo(function SpaceListItem({ isPinned, ...props }: Props) {
  return isPinned ? <PinnedCard post={props.dataSource} /> : <PostCard {...props} />;
});

function PostCard({ dataSource: post, courseData, delegate }: Props) {
  const { pressThreeDotButton, pressReaction } = delegate;
  const isInSpace = !courseData;
  const open = () => (delegate.open ?? openPost)(post);
  return (
    <Pressable accessible={false} focusable={false} style={[card.box, styles.box]} onPress={open}>
      <View style={styles.bump}>
        <SvgImage source={picture('IC_PROFILE_ROUND')} width={51} height={16} />
      </View>
      <AuthorPicture of={post} style={styles.picture} />
      <View style={styles.header}>
        <CardHeader post={post} />
      </View>
      <CardBody post={post} isFarFromSpace={!isInSpace} onOpen={open} />
      <PostChips post={post} onPress={isInSpace ? filterBy : undefined} />
      {courseData && <SpaceLine space={courseData} />}
      <Pressable accessibilityRole="button" style={styles.count} onPress={open}>
        <BodyM color="neutral-40">{talkAbout(post)}</BodyM>
      </Pressable>
      <View style={styles.reactions}>
        {reactionsTo(post.type).map((reaction) => (
          <ReactionButton key={reaction} post={post} reaction={reaction} onPress={pressReaction} />
        ))}
      </View>
      {isInSpace && (
        <NewTouchableScale
          hitSlop={13}
          accessibilityLabel={`${t('name_more')}, No.${post.index}`}
          onPress={() => pressThreeDotButton?.(post)}
          containerStyle={styles.menu}
        >
          <Icon name="threeDot" size={18} />
        </NewTouchableScale>
      )}
    </Pressable>
  );
}

const talkAbout = ({ type, chatCount, feedbackRoomCount }: PostResponseCommon) =>
  type === PostType.Feedback
    ? t('post_room_number', { roomNumber: getNumberFormat(feedbackRoomCount) })
    : t('post_chat_number', { chatNumber: getNumberFormat(chatCount) });

const SpaceLine = ({ space: { name, logoUrl } }: { space: NewsfeedItem['course'] }) => (
  <View style={styles.space}>
    <FetchImage source={logoOrDefault(logoUrl)} style={styles.logo} />
    <BodyM numberOfLines={1} shrinkWidth color="neutral-30" margin={{ left: 8 }}>
      {name}
    </BodyM>
  </View>
);

const styles = StyleSheet.create({
  /** The buttons at its foot stand out into the room below. */
  box: { paddingBottom: 0, marginTop: 14, marginBottom: 22 },
  /** So do picture and bump above its head. */
  bump: { position: 'absolute', top: -16, left: 2.5 },
  picture: { position: 'absolute', top: -11, left: 12 },
  header: { marginTop: 16, marginBottom: 12 },
  space: { flexDirection: 'row', alignItems: 'center', marginTop: 4 },
  logo: { width: 18, height: 18, borderRadius: 7 },
  count: { height: 46, justifyContent: 'center', alignSelf: 'flex-start' },
  reactions: { position: 'absolute', right: 12, bottom: -22, flexDirection: 'row', gap: 6 },
  menu: { position: 'absolute', top: 10, right: 12 },
});
