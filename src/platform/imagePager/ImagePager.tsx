import { Image } from 'expo-image';
import { useEffect, useRef, useState, type ReactElement } from 'react';
import { ActivityIndicator, PixelRatio, Platform, StyleSheet, View, type AccessibilityActionEvent } from 'react-native';
import { scheduleOnRN } from 'react-native-worklets';
import { fitContainer, Gallery, type GalleryRefType } from 'react-native-zoom-toolkit';

import type { ImagePagerProps } from './types';

interface Room {
  width: number;
  height: number;
}

interface PictureProps {
  uri: string;
  room: Room;
  broken: ReactElement;
}

/** After a picture could not be had, as long as somebody looks. */
const RETRY_MS = 5000;
const MOST_ZOOM = 6;
/** Three pictures of so many pixels fit into a cheap phone. */
const MOST_PIXELS = 12_000_000;

/** Phones keep no more of a picture than its view has pixels. To be zoomed, it gets a larger view that is drawn small. */
function inDetail({ width, height }: Room) {
  const most = Math.sqrt(MOST_PIXELS / (width * height)) / PixelRatio.get();
  const scale = Math.min(MOST_ZOOM, Math.max(1, most));
  return { width: width * scale, height: height * scale, transform: [{ scale: 1 / scale }] };
}

function Picture({ uri, room, broken }: PictureProps) {
  const [ratio, setRatio] = useState<number>();
  const [isBroken, setBroken] = useState(false);
  useEffect(() => {
    if (!isBroken) return undefined;
    const retry = setTimeout(setBroken, RETRY_MS, false);
    return () => clearTimeout(retry);
  }, [isBroken]);
  if (isBroken) return <View style={[room, styles.center]}>{broken}</View>;
  const size = ratio ? fitContainer(ratio, room) : room;
  return (
    // The zoom ends at the edges of this view, so it is as large as the picture.
    <View style={[size, styles.center]}>
      <Image
        source={uri}
        accessibilityLabel=""
        accessibilityIgnoresInvertColors
        contentFit="contain"
        style={ratio ? inDetail(size) : StyleSheet.absoluteFill}
        onLoad={({ source }) => setRatio(source.width / source.height)}
        onError={() => setBroken(true)}
      />
      {!ratio && <ActivityIndicator aria-hidden size="large" color="white" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const FLING = 800;

/** Pictures as large as there is room, one at a time, to be zoomed and swiped through. */
export function ImagePager({ uris, firstIndex, name, broken, onIndexChange, onPullDown }: ImagePagerProps) {
  const gallery = useRef<GalleryRefType>(null);
  const index = useRef(firstIndex);
  const [room, setRoom] = useState<Room>();
  const isPulledDown = useRef(false);
  // A released picture glides back, and is told as released all the way.
  const pullDown = () => {
    if (isPulledDown.current) return;
    isPulledDown.current = true;
    onPullDown();
  };
  /** A phone's screen reader keeps the swipes to itself, and turns to the next picture by this. */
  const turning = Platform.OS !== 'web' && {
    accessible: true,
    accessibilityRole: 'adjustable' as const,
    accessibilityValue: { text: name },
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
      gallery.current?.setIndex(index.current + (nativeEvent.actionName === 'increment' ? 1 : -1)),
  };
  return (
    <View
      {...turning}
      style={styles.room}
      onLayout={({ nativeEvent: { layout } }) => setRoom({ width: layout.width, height: layout.height })}
    >
      {room && (
        <Gallery
          ref={gallery}
          data={[...uris]}
          initialIndex={firstIndex}
          windowSize={3}
          maxScale={MOST_ZOOM}
          renderItem={(uri) => <Picture uri={uri} room={room} broken={broken} />}
          onIndexChange={(next) => {
            index.current = next;
            onIndexChange(next);
          }}
          onVerticalPull={({ translateY, velocityY, released }) => {
            'worklet';
            if (released && translateY > 0 && (translateY > room.height / 5 || velocityY > FLING))
              scheduleOnRN(pullDown);
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ room: { flex: 1 }, center: { alignItems: 'center', justifyContent: 'center' } });
