import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, Text, View, type TextInputProps } from 'react-native';

import { picture } from '../../pictures';
import { TextField } from '../../platform/textField';
import { FieldButton } from '../core/FieldButton';
import { useField, type FieldProps } from '../core/useField';
import { faint } from './colors';
import { borderColorRange, ColorStatus, FieldFrame } from './FieldFrame';

interface Props
  extends
    Pick<FieldProps, 'defaultValue' | 'onChangeText' | 'onValidationText' | 'required' | 'maxCharacter'>,
    Pick<TextInputProps, 'placeholder' | 'keyboardType'> {
  minCharacter?: number;
  ref?: Ref<{ getValue: () => string; setValue: (text: string) => void }>;
}

/** A field for a paragraph. It takes every text and says whether it is right. */
export function TextInputB({ defaultValue, onChangeText, placeholder, keyboardType, ref, ...rules }: Props) {
  const { required, minCharacter = 0, maxCharacter, onValidationText } = rules;
  const isRight = (text: string) =>
    !(required && !text) &&
    text.length >= minCharacter &&
    text.length <= (maxCharacter ?? Infinity) &&
    !onValidationText?.(text);
  const field = useField({ defaultValue, onChangeText: (text) => onChangeText?.(text, isRight(text)) });
  const { text, isFocused, replace } = field;
  const isValid = isRight(text);
  useImperativeHandle(ref, () => ({ getValue: () => text, setValue: replace }));

  const least = minCharacter ? `(Min ${minCharacter} characters)` : '';
  const written = isValid ? faint : borderColorRange[ColorStatus.Abnormal];
  return (
    <FieldFrame of={{ isFocused, isValid }} style={styles.box}>
      <TextField
        {...field.input}
        multiline
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={faint}
        keyboardType={keyboardType}
        style={styles.text}
      />
      <View style={styles.footer}>
        {maxCharacter !== undefined && (
          <Text style={[styles.count, { color: isFocused ? written : 'white', paddingRight: text ? 8 : 12 }]}>
            {`${text.length}/${maxCharacter}${least}`}
          </Text>
        )}
        {isFocused && text ? (
          <FieldButton name="name_clear_text" src={picture('IC_CONTENTS_REMOVE')} onPress={field.clear} />
        ) : null}
      </View>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  box: { height: 120, borderWidth: 2 },
  text: {
    flex: 1,
    paddingHorizontal: 14,
    paddingTop: 8,
    paddingBottom: 0,
    marginVertical: 2,
    fontFamily: 'Pretendard-Regular',
    fontSize: 14,
    color: '#131417',
    textAlignVertical: 'top',
  },
  footer: { flexDirection: 'row', justifyContent: 'flex-end', marginBottom: 6 },
  count: { fontFamily: 'Pretendard-Regular', fontSize: 13 },
});
