import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';

import { CImage, type PictureSource } from '../core/CImage';
import { colorStyles, textStyles } from './styles';

interface Props {
  label: string;
  leftIcon?: PictureSource;
  disabled?: boolean;
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
}

export const RectangleButton = ({ label, leftIcon, disabled = false, loading = false, style, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    aria-busy={loading}
    activeOpacity={0.8}
    disabled={disabled || loading}
    onPress={onPress}
    style={[styles.box, style, disabled && styles.disabled]}
  >
    {loading ? (
      <ActivityIndicator aria-hidden color={colorStyles.white} />
    ) : (
      <>
        {leftIcon && <CImage src={leftIcon} size={{ width: 15, height: 15 }} />}
        <Text style={[textStyles.b_16, styles.label]}>{label}</Text>
      </>
    )}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    minHeight: 48,
    borderRadius: 5,
    backgroundColor: colorStyles.red_FF5A5A,
  },
  disabled: { backgroundColor: colorStyles.gray_C7C7C7 },
  label: { flexShrink: 1, textAlign: 'center', color: colorStyles.white },
});
