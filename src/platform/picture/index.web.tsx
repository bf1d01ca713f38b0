import type { SyntheticEvent } from 'react';
import { type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';

interface Props {
  source: string | number | { uri: string };
  /** Phones ask for it. Here each address has an element of its own, so nothing of the picture before can stay. */
  recyclingKey: string | null;
  contentFit: 'cover' | 'contain' | 'fill';
  onError?: () => void;
  style?: StyleProp<ImageStyle>;
}

/** The phones' library renders each new picture three times in a browser: a fifth of what a row of a list costs. */
export function Picture({ source, contentFit, onError, style }: Props) {
  const address = typeof source === 'object' ? source.uri : String(source);
  const fail = ({ currentTarget }: SyntheticEvent<HTMLImageElement>) => {
    // In place of the browser's sign for a broken picture.
    currentTarget.style.visibility = 'hidden';
    onError?.();
  };
  return (
    <View style={[styles.box, style]}>
      <img
        key={address}
        src={address}
        alt=""
        decoding="async"
        onError={fail}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: contentFit }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
