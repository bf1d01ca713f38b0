import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

/** A native field that keeps its own text: nothing that is drawn again gets between the keyboard and what it writes. */
export interface TextFieldProps extends Omit<TextInputProps, 'value' | 'defaultValue' | 'onChangeText'> {
  /** Takes the place of what is there only where it says something else than `onChangeText` was told. */
  text: string;
  /** Where it gives false, the field has its text as it was. */
  onChangeText: (text: string) => unknown;
  /** A password: keyboards must not learn it, not even while it is shown. */
  isSecret?: boolean;
  inputRef?: Ref<TextInput>;
}
