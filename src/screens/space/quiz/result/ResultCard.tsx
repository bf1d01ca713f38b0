import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const ResultCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 16,
    paddingHorizontal: 24,
    paddingBottom: 24,
    borderRadius: 8,
    backgroundColor: '#ffffff',
  },
});
