import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { CImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture, type PictureName } from '../../../../pictures';
import { deviceInfo } from '../../../../services/deviceInfo';
import { TimeManager } from '../../../../services/TimeManager';
import { NewVideoSlider } from './NewVideoSlider';
import type { Watching } from './useWatching';

interface Props {
  watching: Watching;
  isTurned: boolean;
  /** Asked before every move forward; says why not. */
  mayMoveOn: () => boolean;
  onPressTurn: () => void;
  onPressSettings: () => void;
}

const STEP = 10;
const mainButtons = {
  ended: { name: 'name_replay', look: 'IC_PLAYER_REPLAY' },
  paused: { name: 'name_play', look: 'IC_PLAYER_PLAY' },
  running: { name: 'name_pause', look: 'IC_PLAYER_PAUSE' },
} as const;

/** Lies over the video; a touch shows or hides it. */
export function NewVideoController({ watching, isTurned, mayMoveOn, onPressTurn, onPressSettings }: Props) {
  const { duration, position, buffered, isPaused, isWaiting, seek, togglePause } = watching;
  const [isWanted, setWanted] = useState(true);
  const isShown = isWanted && duration !== undefined;
  // A phone gives no touches to what has faded away. So of whatever takes some while it is hidden, the picture, the thumb
  // and the button for the full screen, only the looks fade.
  const fading = { opacity: isShown ? 1 : 0, transitionProperty: 'opacity', transitionDuration: 300 } as const;
  /** Screen readers find nothing that has faded away, so the picture itself brings it back. */
  const access = { accessible: true, accessibilityRole: 'button', accessibilityLabel: t('name_more') } as const;
  const hasEnded = position === duration;
  const { name, look } = mainButtons[hasEnded ? 'ended' : isPaused ? 'paused' : 'running'];

  const replay = () => {
    seek(0);
    togglePause();
  };
  /** Where they may not go on, the video and its slider stay where they are. */
  const goTo = (target: number) => {
    if (target < position || mayMoveOn()) seek(target);
  };
  return (
    <View
      {...(!isWanted && access)}
      style={[styles.room, isTurned && styles.turnedRoom]}
      onStartShouldSetResponder={() => true}
      onResponderGrant={() => setWanted(!isWanted)}
    >
      <Animated.View style={[styles.veil, fading]} />
      {/* A touch on a hidden button shows the controls. */}
      <Animated.View style={[styles.top, fading]} pointerEvents={isWanted ? 'box-none' : 'none'}>
        <Control name={t('name_video_settings')} look="IC_CLASS_SETTINGS_WHITE" size={24} onPress={onPressSettings} />
      </Animated.View>
      <Animated.View style={[styles.middle, fading]} pointerEvents={isWanted ? 'box-none' : 'none'}>
        {!hasEnded && (
          <Control
            name={t('name_seconds_back', { seconds: STEP })}
            look="IC_PLAYER_FIVE_SECOND_BEFORE"
            onPress={() => position > 0 && seek(Math.max(0, position - STEP))}
          />
        )}
        {isWaiting ? (
          <View style={styles.control}>
            <ActivityIndicator accessibilityLabel={t('name_loading')} size="large" color={colorStyles.white} />
          </View>
        ) : (
          <Control name={t(name)} look={look} hitSlop={20} onPress={hasEnded ? replay : togglePause} />
        )}
        {!hasEnded && (
          <Control
            name={t('name_seconds_on', { seconds: STEP })}
            look="IC_PLAYER_FIVE_SECOND_AFTER"
            onPress={() => goTo(position + STEP)}
          />
        )}
      </Animated.View>
      <View style={styles.bottom} pointerEvents="box-none">
        <Time seconds={position} fading={fading} />
        <NewVideoSlider
          fading={fading}
          end={duration ?? 0}
          position={position}
          buffered={buffered}
          onStart={() => setWanted(true)}
          onRelease={goTo}
        />
        <Time seconds={duration ?? 0} fading={fading} />
        <Control
          name={t(isTurned ? 'name_small_screen' : 'name_full_screen')}
          look={isTurned ? 'IC_PLAYER_HALF_SCREEN' : 'IC_PLAYER_FULL_SCREEN'}
          size={18}
          fading={fading}
          onPress={onPressTurn}
        />
      </View>
    </View>
  );
}

interface ControlProps {
  name: string;
  look: PictureName;
  size?: number;
  hitSlop?: number;
  fading?: { opacity: number };
  onPress: () => void;
}

const Control = ({ name, look, size = 48, hitSlop, fading, onPress }: ControlProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={name}
    hitSlop={hitSlop}
    onPress={onPress}
    style={size < 48 ? styles.smallControl : styles.control}
  >
    <Animated.View style={fading}>
      <CImage src={picture(look)} size={{ width: size, height: size }} />
    </Animated.View>
  </Pressable>
);

const Time = ({ seconds, fading }: { seconds: number; fading: { opacity: number } }) => (
  // The largest letters would leave no room for the slider.
  <Animated.Text maxFontSizeMultiplier={2} style={[textStyles.r_12, styles.time, fading]}>
    {TimeManager.convertToHHMMSS(seconds)}
  </Animated.Text>
);

const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.4)' },
  room: { ...StyleSheet.absoluteFill, justifyContent: 'space-between', paddingBottom: 8 },
  turnedRoom: { paddingHorizontal: deviceInfo.safeAreaTopSpace + 16, paddingBottom: 26 },
  top: { flexDirection: 'row', justifyContent: 'flex-end' },
  middle: { flexDirection: 'row', justifyContent: 'center', gap: 32 },
  bottom: { flexDirection: 'row', alignItems: 'center', height: 40, gap: 8, paddingLeft: 12 },
  control: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  smallControl: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  time: { color: colorStyles.white },
});
