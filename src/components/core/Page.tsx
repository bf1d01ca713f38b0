import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { deviceInfo } from '../../services/deviceInfo';
import { NeutralColor } from './colors';

interface Props {
  /** For a list that runs on under the lower edge, and above a bar of tabs. */
  reachesEdge?: boolean;
  children: ReactNode;
}

/** A white screen that leaves the phone's own room at its upper and lower edge. */
export const Page = ({ reachesEdge = false, children }: Props) => (
  <View style={[styles.page, !reachesEdge && styles.aboveEdge]}>{children}</View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: NeutralColor['neutral-100'], paddingTop: deviceInfo.safeAreaTopSpace },
  aboveEdge: { paddingBottom: deviceInfo.safeAreaBottomSpace },
});
