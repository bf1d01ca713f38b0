import { StyleSheet, View } from 'react-native';

import { Skeleton } from '../../QuorvelDesign';

/** Stands in the place of a list's first rows while they are on their way. */
export const LoadingBoxes = ({ height }: { height: number }) => (
  <View style={styles.boxes}>
    {[1, 2, 3].map((box) => (
      <Skeleton
        key={box}
        style={[styles.box, { height }]}
        backgroundColor="#f3f4f8"
        skeletonColors={['#f3f4f8', '#f7f7fb']}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({ boxes: { gap: 16, padding: 16 }, box: { borderRadius: 12 } });
