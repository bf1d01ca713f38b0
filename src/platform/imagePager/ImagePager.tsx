import { Image } from 'expo-image';
import { useRef, useState, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { scheduleOnRN } from 'react-native-worklets';
import { fitContainer, Gallery } from 'react-native-zoom-toolkit';

import type { ImagePagerProps } from './types';

function Picture({ uri, broken }: { uri: string; broken: ReactElement }) {
  const window = useWindowDimensions();
  const [ratio, setRatio] = useState<number>();
  const [isBroken, setBroken] = useState(false);
  if (isBroken) return <View style={[window, styles.center]}>{broken}</View>;
  return (
    // The zoom ends at the edges of this view, so it is as large as the picture.
    <View style={ratio ? fitContainer(ratio, window) : window}>
      <Image
        source={uri}
        accessibilityLabel=""
        contentFit="contain"
        style={StyleSheet.absoluteFill}
        onLoad={({ source }) => setRatio(source.width / source.height)}
        onError={() => setBroken(true)}
      />
      {!ratio && <ActivityIndicator aria-hidden size="large" color="white" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const FLING = 800;

/** Pictures as large as the window, one at a time, to be zoomed and swiped through. */
export function ImagePager({ uris, firstIndex, broken, onIndexChange, onPullDown }: ImagePagerProps) {
  const { height } = useWindowDimensions();
  const isPulledDown = useRef(false);
  // A released picture glides back, and is told as released all the way.
  const pullDown = () => {
    if (isPulledDown.current) return;
    isPulledDown.current = true;
    onPullDown();
  };
  return (
    <Gallery
      data={[...uris]}
      initialIndex={firstIndex}
      windowSize={3}
      renderItem={(uri) => <Picture uri={uri} broken={broken} />}
      onIndexChange={onIndexChange}
      onVerticalPull={({ translateY, velocityY, released }) => {
        'worklet';
        if (released && translateY > 0 && (translateY > height / 5 || velocityY > FLING)) scheduleOnRN(pullDown);
      }}
    />
  );
}

const styles = StyleSheet.create({ center: { alignItems: 'center', justifyContent: 'center' } });
