import { useDeferredValue, useEffect, useEffectEvent, useRef, useState } from 'react';
import { ActivityIndicator, AppState, StyleSheet, useWindowDimensions, View } from 'react-native';

import type { BottomSheetHandle } from '../../../../components/LightDesign';
import { nameOfLecturer } from '../../../../components/shared/contents/nameOfLecturer';
import { VideoFromUrl } from '../../../../components/shared/videos/VideoFromUrl';
import { t } from '../../../../i18n';
import { Video, type VideoHandle } from '../../../../platform/video';
import { tell } from '../../../../services/overlays/tell';
import { LectureStatus } from '../../../../wire/contents';
import type { ContentDetailVodDto } from '../../../../wire/records/contentDetails';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import type { VideoSource } from '../useContent';
import { EndedPanel } from './EndedPanel';
import { LostVideo } from './LostVideo';
import { NewVideoController } from './NewVideoController';
import { usePatience } from './usePatience';
import { useTurning } from './useTurning';
import { useWatching } from './useWatching';
import { VideoSettingsModal } from './VideoSettingsModal';

interface Props {
  content: ContentDetailVodDto;
  space: SpaceSummaryDto;
  /** Missing when its host could not be asked. */
  videoSource?: VideoSource;
  /** Asks for all of it again. */
  reload: () => Promise<void>;
}

/** The video of a content. It stands right in the screen's page, as it covers all of that while the phone is turned. */
export function NewVideoView(props: Props) {
  const upright = useUpright();
  const { status, lecturer, provider } = props.content;
  const instead =
    status === LectureStatus.Ended ? (
      <EndedPanel lecturerName={nameOfLecturer(lecturer)} />
    ) : (
      provider.link && <VideoFromUrl videoLink={provider.link} />
    );
  return instead ? <View style={upright}>{instead}</View> : <OwnVideo {...props} />;
}

/** As wide as the screen. What is said about the video keeps half of a low window. */
function useUpright() {
  const { width, height } = useWindowDimensions();
  return [styles.portrait, { height: Math.min((width * 9) / 16, height / 2) }];
}

function OwnVideo({ content, space, videoSource = {}, reload }: Props) {
  const upright = useUpright();
  const player = useRef<VideoHandle>(null);
  const settings = useRef<BottomSheetHandle>(null);
  const watching = useWatching(content, space, player);
  const { isTurned, turn } = useTurning();
  const qualities = Object.keys(videoSource)
    .map(Number)
    .sort((a, b) => b - a);
  const [chosen, setQuality] = useState<number>();
  const quality = chosen ?? qualities[0];
  const [speed, setSpeed] = useState(1);
  const address = videoSource[String(quality)];
  // The video starts to load before the controls over it are drawn.
  const showsControls = useDeferredValue(true, false);

  const goToBackground = useEffectEvent(() => {
    watching.pause();
    settings.current?.hide();
  });
  useEffect(() => {
    const listening = AppState.addEventListener('change', (state) => state === 'background' && goToBackground());
    return () => listening.remove();
  }, []);

  const mayMoveOn = () => {
    if (watching.maySkip) return true;
    turn(false);
    tell('F040_010_video_toast_restrict_skipping', 'warning');
    return false;
  };
  const patience = usePatience(address !== undefined && watching.isWaiting, () => {
    turn(false);
    watching.pause();
  });
  const retry = async () => {
    await reload();
    patience.beginAnew();
    watching.play();
  };
  if (!address || patience.isOver)
    return (
      <View style={upright}>
        <LostVideo retry={retry} />
      </View>
    );
  return (
    <View style={isTurned ? styles.landscape : upright}>
      <Video
        ref={player}
        uri={address}
        startAt={watching.position}
        isPaused={!watching.isRunning}
        rate={speed}
        style={styles.picture}
        {...watching.events}
      />
      {showsControls && (
        <NewVideoController
          watching={watching}
          isTurned={isTurned}
          mayMoveOn={mayMoveOn}
          onPressTurn={() => turn(!isTurned)}
          onPressSettings={() => settings.current?.show()}
        />
      )}
      {watching.duration === undefined && (
        <View style={styles.loading} pointerEvents="none">
          <ActivityIndicator accessibilityLabel={t('name_loading')} size="large" color="grey" />
        </View>
      )}
      {showsControls && (
        <VideoSettingsModal
          ref={settings}
          quality={quality}
          qualities={qualities}
          onQuality={setQuality}
          speed={speed}
          onSpeed={setSpeed}
          maySpeed={space.isAdmin || watching.isCompleted || !content.provider.isSpeedRestricted}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  portrait: {
    flexShrink: 1,
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: 'black',
  },
  landscape: { ...StyleSheet.absoluteFill, zIndex: 1, backgroundColor: 'black' },
  picture: { width: '100%', height: '100%' },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
