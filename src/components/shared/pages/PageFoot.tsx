import type { ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { KeyboardFooter } from '../../../platform/keyboard';
import { deviceInfo } from '../../../services/deviceInfo';
import { useFoot } from '../../../services/overlays/foot';
import { NeutralColor } from '../../core/colors';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** What stays in its place at the foot of a page, such as its buttons. It rises with the keyboard. */
export const PageFoot = ({ children, style }: Props) => (
  <KeyboardFooter roomBelow={deviceInfo.safeAreaBottomSpace} onLayout={useFoot()} style={[styles.foot, style]}>
    {children}
  </KeyboardFooter>
);

const styles = StyleSheet.create({
  foot: { gap: 8, paddingHorizontal: 16, paddingVertical: 12, backgroundColor: NeutralColor['neutral-100'] },
});
