import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { inBackground } from '../../../../api/failures';
import { pale, Skeleton } from '../../../../components/core/Skeleton';
import { Blank, Divider, NeutralColor } from '../../../../components/QuorvelDesign';
import { SpaceListItem } from '../../../../components/shared/posts/SpaceListItem';
import { CardList } from '../../../../components/shared/spaces/CardTab';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { react, type Reaction } from '../../../../services/posts/reactions';
import { changePost } from '../../../../services/posts/shownPosts';
import { useBackgroundSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import { readyLinks } from '../../../../services/text/findLinks';
import type { PostResponseCommon } from '../../../../wire/records/posts';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { PostFilterBar } from '../filters/PostFilterBar';
import { TagFilterBar } from '../filters/TagFilterBar';
import { useChosenTags } from '../tags/tags';
import { pressThreeDotButton } from './pressThreeDotButton';
import { EVERYTHING, type usePosts } from './usePosts';

interface Props extends ReturnType<typeof usePosts> {
  space: SpaceSummaryDto;
}

/** The posts of a space under its head and the filters. */
export function PostFeed({ space: { id: spaceId }, posts, pinned, firstPinned }: Props) {
  const { reload } = posts;
  const { reload: reloadPinned } = pinned;
  // The pinned post would push the others down from under a finger.
  const is = pinned.is === 'loading' ? 'loading' : posts.is;
  const answered = posts.is === 'there' ? posts.by : undefined;
  const shown = is === 'there' ? (posts.data?.list ?? []) : [];
  const above = firstPinned && shown.length > 0 ? [{ id: 'pinned', post: firstPinned } as const] : [];

  useEffect(readyLinks, []);

  const delegate = {
    pressThreeDotButton: (post: PostResponseCommon) =>
      pressThreeDotButton(spaceId, post, () => Promise.all([reload(), reloadPinned()])),
    // Refused, it goes back without a word.
    pressReaction: (post: PostResponseCommon, reaction: Reaction) =>
      inBackground(changePost(post.id, react(post, reaction))),
  };

  return (
    <CardList
      bar={<FilterBars />}
      of={{ is, reload, pull: posts.pull }}
      cards={[...above, ...shown]}
      dataKey={answered}
      renderCard={(card) =>
        card.id === 'pinned' ? (
          <SpaceListItem isPinned dataSource={card.post} delegate={delegate} />
        ) : (
          <SpaceListItem dataSource={card} delegate={delegate} />
        )
      }
      blank={<NoPosts spaceId={spaceId} isNarrowed={answered !== EVERYTHING} />}
      placeholder={<Loading />}
      estimatedItemSize={280}
      onEndReached={() => void posts.more()}
      onEndReachedThreshold={2}
      room={28}
    />
  );
}

const FilterBars = () => (
  <View style={styles.filters}>
    <TagFilterBar />
    <Divider color={NeutralColor['neutral-80']} margin={{ left: 16, right: 16 }} />
    <PostFilterBar />
  </View>
);

const Loading = () => [1, 2, 3].map((card) => <Skeleton key={card} {...pale} style={styles.skeleton} />);

function NoPosts({ spaceId, isNarrowed }: { spaceId: number; isNarrowed: boolean }) {
  // A chosen tag may be gone by now: once the space's record tells, it narrows nothing any more.
  useBackgroundSpaceRecord(useChosenTags().length > 0 ? spaceId : 0);
  return isNarrowed ? (
    <Blank
      icon={picture('Illustrations_Large_Blank_Emoji_Sad_Gray')}
      title={t('empty_text_keyword_search')}
      subTitle_1={t('empty_text_keyword_research')}
    />
  ) : (
    <Blank
      icon={picture('ILLUSTRATIONS_LARGE_BLANK_EMOJI_SMILING_GRAY')}
      title={t('blank_text_1_talk_everyone')}
      subTitle_1={t('blank_text_2_talk_everyone')}
    />
  );
}

const styles = StyleSheet.create({
  /** With room for the ring of the search field. */
  filters: { paddingBottom: 2, backgroundColor: NeutralColor['neutral-90'] },
  skeleton: { height: 200, marginHorizontal: 16, marginVertical: 20, borderRadius: 16 },
});
