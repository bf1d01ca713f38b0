import { StyleSheet, TouchableOpacity } from 'react-native';

import { t } from '../../i18n';
import type { Drawing } from '../../pictures';
import { keepFocus } from '../../platform/textField';
import { CImage } from './CImage';

interface Props {
  name: 'name_clear_text' | 'name_show_password' | 'name_hide_password';
  src: Drawing;
  onPress: () => void;
}

/** A button inside a field; the field keeps the focus and the keyboard. */
export function FieldButton({ name, src, onPress }: Props) {
  return (
    <TouchableOpacity
      {...keepFocus}
      onPress={onPress}
      hitSlop={13}
      accessibilityRole="button"
      accessibilityLabel={t(name)}
      style={styles.button}
    >
      <CImage src={src} size="small" />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({ button: { marginRight: 12 } });
