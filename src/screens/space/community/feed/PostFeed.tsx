import { useEffect, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { inBackground } from '../../../../api/failures';
import { Boundary } from '../../../../components/core/Boundary';
import { pale, Skeleton } from '../../../../components/core/Skeleton';
import { Blank, Divider, NeutralColor } from '../../../../components/QuorvelDesign';
import { Missing } from '../../../../components/shared/loading/LoadedList';
import { SpaceListItem } from '../../../../components/shared/posts/SpaceListItem';
import { SpaceHead } from '../../../../components/shared/spaces/SpaceTopBar';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { List, Refresh } from '../../../../platform/list';
import { inRow } from '../../../../services/loading/usePages';
import { react, type Reaction } from '../../../../services/posts/reactions';
import { readyLinks } from '../../../../services/text/findLinks';
import { useAtomValue } from '../../../../state';
import type { PostResponseCommon } from '../../../../wire/records/posts';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { keywordAtom } from '../filters/keyword';
import { PostFilterBar } from '../filters/PostFilterBar';
import { TagFilterBar } from '../filters/TagFilterBar';
import { pressThreeDotButton } from './pressThreeDotButton';
import { keyOf, kindOf, rowsOf, type Row } from './rows';
import type { usePosts } from './usePosts';

interface Props extends ReturnType<typeof usePosts> {
  space: SpaceSummaryDto;
}

/** The posts of a space under its head and the filters. */
export function PostFeed({ space: { id: spaceId }, posts, pinned, firstPinned }: Props) {
  const { data, change, reload } = posts;
  const { reload: reloadPinned } = pinned;
  // The pinned post would push the others down from under a finger.
  const isWaiting = pinned.is === 'loading';
  const is = isWaiting ? 'loading' : posts.is;

  useEffect(readyLinks, []);

  const delegate = {
    pressThreeDotButton: (post: PostResponseCommon) =>
      pressThreeDotButton(spaceId, post, () => Promise.all([reload(), reloadPinned()])),
    pressReaction: (post: PostResponseCommon, reaction: Reaction) => {
      const { show, ...rest } = react(post, reaction);
      // Refused, it goes back without a word.
      inBackground(change({ ...rest, show: inRow(post.id, show) }));
    },
  };

  const renderRow = ({ item }: { item: Row }): ReactElement => {
    switch (item) {
      case 'head':
        return <SpaceHead />;
      case 'filters':
        return <FilterBars />;
      case 'blank':
        return <NoPosts />;
      case 'missing':
        return (
          <Room>
            <Missing of={{ is, reload }} />
          </Room>
        );
      case 'loading 1':
      case 'loading 2':
      case 'loading 3':
        return <Skeleton {...pale} style={styles.skeleton} />;
      default:
        return (
          <Boundary of={item}>
            {'pinned' in item ? (
              <SpaceListItem isPinned dataSource={item.pinned} delegate={delegate} />
            ) : (
              <SpaceListItem dataSource={item} delegate={delegate} />
            )}
          </Boundary>
        );
    }
  };

  return (
    <List
      data={rowsOf({ is, posts: data?.list ?? [], pinned: firstPinned })}
      dataKey={!isWaiting && posts.is === 'there' ? posts.by : undefined}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={renderRow}
      recycleItems
      estimatedItemSize={280}
      stickyHeaderIndices={[1]}
      refreshControl={<Refresh {...posts.pull} />}
      onEndReached={() => void posts.more()}
      onEndReachedThreshold={2}
      contentContainerStyle={styles.content}
      style={styles.list}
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

/** For what stands in place of the posts, above the way to write also on a small phone. */
function Room({ children }: { children: ReactNode }) {
  const { height } = useWindowDimensions();
  return <View style={{ height: Math.min(400, height * 0.38) }}>{children}</View>;
}

function NoPosts() {
  const isSearched = useAtomValue(keywordAtom) !== null;
  return (
    <Room>
      {isSearched ? (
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
      )}
    </Room>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: NeutralColor['neutral-90'] },
  /** Leaves room for the way to write. */
  content: { paddingBottom: 80 },
  /** With room for the ring of the search field. */
  filters: { paddingBottom: 2, backgroundColor: NeutralColor['neutral-90'] },
  skeleton: { height: 200, marginHorizontal: 16, marginVertical: 20, borderRadius: 16 },
});
