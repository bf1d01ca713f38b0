import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, View, type TextInput, type TextInputProps } from 'react-native';

import { TextField } from '../../platform/textField';
import { deviceInfo } from '../../services/deviceInfo';
import type { TextInputAHandle } from '../core/createTextInput';
import { Fold } from '../core/Fold';
import type { Sides } from '../core/sides';
import { useField, type FieldProps } from '../core/useField';
import { faint } from './colors';
import { FieldFrame } from './FieldFrame';

interface Props
  extends
    Omit<FieldProps, 'onFocus' | 'onBlur'>,
    Pick<TextInputProps, 'placeholder' | 'keyboardType' | 'onSubmitEditing'> {
  inputRef?: Ref<TextInput>;
  margin?: Sides;
  /** Unfolds under a text once that is written. */
  additionalElement?: ReactNode;
  ref?: Ref<TextInputAHandle>;
}

/** The field for a title: as many lines as it needs. */
export function TextInputE(props: Props) {
  const { placeholder, keyboardType, onSubmitEditing, inputRef, margin, additionalElement, ref, ...rest } = props;
  const [wasLeft, setWasLeft] = useState(false);
  const field = useField({ ...rest, onFocus: () => setWasLeft(false), onBlur: () => setWasLeft(true) });
  const { text, replace } = field;
  useImperativeHandle(ref, () => ({ getValue: () => text, updateValue: replace }));
  return (
    <FieldFrame of={field} margin={margin} style={styles.box}>
      <TextField
        {...field.input}
        multiline
        scrollEnabled={false}
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={faint}
        keyboardType={keyboardType}
        onSubmitEditing={onSubmitEditing}
        inputRef={inputRef}
        style={styles.text}
      />
      {text ? (
        <Fold isOpen={wasLeft} duration={200}>
          <View style={styles.additional}>{additionalElement}</View>
        </Fold>
      ) : null}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1 },
  text: {
    paddingVertical: 10,
    paddingHorizontal: 14,
    fontFamily: 'Pretendard-SemiBold',
    fontSize: 16,
    lineHeight: deviceInfo.isAndroid ? 26 : undefined,
    color: '#131417',
    textAlignVertical: 'top',
  },
  additional: { marginHorizontal: 14, marginBottom: 10 },
});
