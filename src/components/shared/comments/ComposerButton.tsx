import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { keepFocus } from '../../../platform/textField';
import { TouchableScale } from '../../core/touchables';

interface Props {
  name: string;
  disable?: boolean;
  onPress: () => void;
  children: ReactNode;
}

/** An icon beside the field, which keeps the focus and the keyboard. */
export const ComposerButton = ({ name, ...props }: Props) => (
  <TouchableScale {...keepFocus} {...props} accessibilityLabel={name} containerStyle={styles.button} />
);

const styles = StyleSheet.create({ button: { padding: 8 } });
