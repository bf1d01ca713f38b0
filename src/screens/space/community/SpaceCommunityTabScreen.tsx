import { StyleSheet, View } from 'react-native';

import { Page } from '../../../components/QuorvelDesign';
import { ZoomMeetingBanner } from '../../../components/shared/meetings/ZoomMeetingBanner';
import { StateAtoms, useAtomValue } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { PostFeed } from './feed/PostFeed';
import { usePosts } from './feed/usePosts';
import { useSpaceWork } from './useSpaceWork';

/** The first tab of a space: what its members write to one another. */
export function SpaceCommunityTabScreen() {
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  return space && <Community space={space} />;
}

function Community({ space }: { space: SpaceSummaryDto }) {
  useSpaceWork(space);
  return (
    <Page reachesEdge>
      <ZoomMeetingBanner />
      <View style={styles.body}>
        <Posts space={space} />
      </View>
    </Page>
  );
}

function Posts({ space }: { space: SpaceSummaryDto }) {
  const feed = usePosts(space.id);
  return <PostFeed space={space} {...feed} />;
}

const styles = StyleSheet.create({ body: { flex: 1 } });
