import { StyleSheet, type TextInputProps } from 'react-native';

import { TextField } from '../../platform/textField';
import { colorStyles, textStyles } from './styles';

interface Props extends Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'autoCapitalize' | 'accessibilityLabel'> {
  text: string;
  onChangeText: (text: string) => void;
}

/** A line to write on. */
export const LineInput = (input: Props) => (
  <TextField
    accessibilityLabel={input.placeholder}
    {...input}
    placeholderTextColor={colorStyles.gray_C7C7C7}
    style={[textStyles.r_16, styles.line]}
  />
);

const styles = StyleSheet.create({
  line: {
    height: 44,
    paddingVertical: 0,
    lineHeight: undefined,
    borderBottomWidth: 1,
    borderBottomColor: colorStyles.gray_4B4B4B,
  },
});
