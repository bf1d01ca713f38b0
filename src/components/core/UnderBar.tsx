import { StyleSheet, View } from 'react-native';

/** Android's bar with the back button lies under the app; a sheet goes on beneath it. */
export const UnderBar = ({ color }: { color: string }) => (
  <View style={[styles.strip, { backgroundColor: color }]} pointerEvents="none" />
);

const styles = StyleSheet.create({ strip: { position: 'absolute', top: '100%', left: 0, right: 0, height: 100 } });
