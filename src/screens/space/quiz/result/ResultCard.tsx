import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ContainerColors } from '../../../../components/LightDesign';

export const ResultCard = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    marginBottom: 16,
    paddingHorizontal: 24,
    paddingBottom: 24,
    borderRadius: 8,
    backgroundColor: ContainerColors.white,
  },
});
