import type { Ref } from 'react';
import type { TextInput, TextInputProps } from 'react-native';

export interface TextFieldHandle {
  /** Replaces the text without telling; a syllable that is being put together is finished first. */
  setText: (text: string) => void;
}

/** A native field that keeps its own text: nothing that is drawn again gets between the keyboard and what it writes. */
export interface TextFieldProps extends Omit<TextInputProps, 'value' | 'defaultValue'> {
  /** The text at the start; later changes have no effect. */
  initialText: string;
  /** A password: keyboards must not learn it, not even while it is shown. */
  isSecret?: boolean;
  ref?: Ref<TextFieldHandle>;
  inputRef?: Ref<TextInput>;
}
