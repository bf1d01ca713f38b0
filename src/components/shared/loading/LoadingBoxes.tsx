import { StyleSheet, View } from 'react-native';

import { pale, Skeleton } from '../../core/Skeleton';

/** Stands in the place of a list's first rows while they are on their way. */
export const LoadingBoxes = ({ height }: { height: number }) => (
  <View style={styles.boxes}>
    {[1, 2, 3].map((box) => (
      <Skeleton key={box} {...pale} style={[styles.box, { height }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({ boxes: { gap: 16, padding: 16 }, box: { borderRadius: 12 } });
