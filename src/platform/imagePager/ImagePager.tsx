import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { ActivityIndicator, StyleSheet, useWindowDimensions, View } from 'react-native';
import { scheduleOnRN } from 'react-native-worklets';
import { fitContainer, Gallery } from 'react-native-zoom-toolkit';

import type { ImagePagerProps } from './types';

function Picture({ uri }: { uri: string }) {
  const window = useWindowDimensions();
  const [ratio, setRatio] = useState<number>();
  return (
    // The zoom ends at the edges of this view, so it is as large as the picture.
    <View style={ratio ? fitContainer(ratio, window) : window}>
      <Image
        source={uri}
        accessibilityLabel=""
        contentFit="contain"
        style={StyleSheet.absoluteFill}
        onLoad={({ source }) => setRatio(source.width / source.height)}
      />
      {!ratio && <ActivityIndicator aria-hidden size="large" color="white" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const renderPicture = (uri: string) => <Picture uri={uri} />;

const FLING = 800;

/** Pictures as large as the window, one at a time, to be zoomed and swiped through. */
export function ImagePager({ uris, firstIndex, onIndexChange, onPullDown }: ImagePagerProps) {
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
      renderItem={renderPicture}
      onIndexChange={onIndexChange}
      onVerticalPull={({ translateY, velocityY, released }) => {
        'worklet';
        if (released && translateY > 0 && (translateY > height / 5 || velocityY > FLING)) scheduleOnRN(pullDown);
      }}
    />
  );
}
