import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaView } from 'react-native-safe-area-context';

const isAndroid = Platform.OS === 'android';

/** Where the screen can be used, known before anything is drawn: without it the first drawing would be empty. */
export const firstMetrics = initialWindowMetrics;

/** Android spreads the app under its bars; this keeps it between them. On iOS each screen leaves the room itself. */
export const Frame = ({ children }: { children: ReactNode }) =>
  isAndroid ? (
    // Turned, the app may lie beside the camera.
    <SafeAreaView edges={['top', 'bottom']} style={styles.frame}>
      {/* Overlays would take no notice of the padding around them. */}
      <View style={styles.room}>{children}</View>
    </SafeAreaView>
  ) : (
    children
  );

const styles = StyleSheet.create({ frame: { flex: 1, backgroundColor: 'white' }, room: { flex: 1 } });
