import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';

import { TextField, type TextFieldHandle } from '../../platform/textField';
import { colorStyles, textStyles } from './styles';

interface Props extends Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'autoCapitalize' | 'accessibilityLabel'> {
  text: string;
  onChangeText: (text: string) => void;
}

/** A line to write on. */
export function LineInput({ text, onChangeText, ...input }: Props) {
  const field = useRef<TextFieldHandle>(null);
  const written = useRef(text);
  useEffect(() => {
    if (text === written.current) return;
    written.current = text;
    field.current?.setText(text);
  }, [text]);
  return (
    <TextField
      accessibilityLabel={input.placeholder}
      {...input}
      ref={field}
      initialText={text}
      onChangeText={(next) => {
        written.current = next;
        onChangeText(next);
      }}
      placeholderTextColor={colorStyles.gray_C7C7C7}
      style={[textStyles.r_16, styles.line]}
    />
  );
}

const styles = StyleSheet.create({
  line: {
    height: 44,
    paddingVertical: 0,
    lineHeight: undefined,
    borderBottomWidth: 1,
    borderBottomColor: colorStyles.gray_4B4B4B,
  },
});
