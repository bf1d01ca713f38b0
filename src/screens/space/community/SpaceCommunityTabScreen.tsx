import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { outOfReach } from '../../../components/core/outOfReach';
import { useReady } from '../../../components/core/useReady';
import { Page } from '../../../components/QuorvelDesign';
import { ZoomMeetingBanner } from '../../../components/shared/meetings/ZoomMeetingBanner';
import { KeyboardSpacer } from '../../../platform/keyboard';
import { deviceInfo } from '../../../services/deviceInfo';
import { tell } from '../../../services/overlays/tell';
import { StateAtoms, useAtom, useAtomValue } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { ComposerLauncher } from './composer/ComposerLauncher';
import { NewWritingPost } from './composer/NewWritingPost';
import { PostFeed } from './feed/PostFeed';
import { usePosts } from './feed/usePosts';

const { SpacesAtom } = StateAtoms;

/** The first tab of a space: what its members write to one another. */
export function SpaceCommunityTabScreen() {
  const space = useAtomValue(SpacesAtom.selectedSpace);
  return space && <Community space={space} />;
}

function Community({ space }: { space: SpaceSummaryDto }) {
  const { isActive } = space;
  useFocusEffect(
    useCallback(() => {
      if (!isActive) tell('toast_message_inactive_space', 'warning');
    }, [isActive]),
  );
  const isWriting = useAtomValue(SpacesAtom.writingModalVisible);
  // Whoever has closed the composer by a tap beside it has a post under their finger.
  const isReady = useReady(isWriting);
  return (
    <Page reachesEdge>
      <ZoomMeetingBanner />
      <View style={styles.body}>
        {/* The filters, which stay at the top, stay below the composer. */}
        <View style={[styles.body, !isReady && styles.resting]} collapsable={false} {...outOfReach(isWriting)}>
          <Posts space={space} />
        </View>
        <Composer spaceId={space.id} />
      </View>
      <KeyboardSpacer offset={deviceInfo.isAndroid ? 0 : -TAB_BAR} />
    </Page>
  );
}

function Posts({ space }: { space: SpaceSummaryDto }) {
  return <PostFeed space={space} {...usePosts(space.id)} />;
}

/** The way to write, and what it opens. Menus of posts open it as well. */
function Composer({ spaceId }: { spaceId: number }) {
  const [isOpen, setOpen] = useAtom(SpacesAtom.writingModalVisible);
  const isEdit = useAtomValue(SpacesAtom.isEditWriting);
  const [isContinued, setContinued] = useState(false);
  if (isOpen) return <NewWritingPost spaceId={spaceId} isContinueWriting={isContinued && !isEdit} />;
  return (
    <ComposerLauncher
      onOpen={(wantsDraft) => {
        setContinued(wantsDraft);
        setOpen(true);
      }}
    />
  );
}

/** On iPhones the keyboard covers the bar below. */
const TAB_BAR = deviceInfo.isIphoneX ? 86 : 64;

const styles = StyleSheet.create({ body: { flex: 1 }, resting: { pointerEvents: 'none' } });
