import { useRef, useState } from 'react';
import type { BlurEvent, FocusEvent, TextInputProps } from 'react-native';

import type { TextFieldHandle } from '../../platform/textField';
import { isValidText, type FieldRules } from './fieldRules';

export interface FieldProps extends FieldRules, Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  /** The text at the start. */
  defaultValue?: string;
  /** Told of every change that the field takes, with its validity. */
  onChangeText?: (text: string, isValid?: boolean) => void;
}

/** What every text field knows: its text, whether that is valid, and whether it is being written. */
export function useField({ defaultValue = '', onChangeText, onFocus, onBlur, ...rules }: FieldProps) {
  const input = useRef<TextFieldHandle>(null);
  const [text, setText] = useState(defaultValue);
  const [isFocused, setIsFocused] = useState(false);
  /** An empty field is no fault before anybody was there. */
  const [isTouched, setIsTouched] = useState(false);
  const [isRefused, setIsRefused] = useState(false);

  const take = (next: string) => {
    setIsTouched(true);
    setIsRefused(false);
    onChangeText?.(next, isValidText(next, rules));
    setText(next);
  };
  return {
    text,
    isFocused,
    /** The last change made the text too long. */
    isRefused,
    isValid: isValidText(text, { ...rules, required: rules.required && isTouched }),
    /** Takes a change, or puts the text back as it was when that makes it too long. What came too long may shrink. */
    change: (next: string) => {
      if (!rules.maxCharacter || next.length <= rules.maxCharacter || next.length < text.length) return take(next);
      setIsRefused(true);
      input.current?.setText(text);
    },
    clear: () => {
      input.current?.setText('');
      take('');
    },
    replace: (next: string) => {
      input.current?.setText(next);
      setText(next);
    },
    input: {
      ref: input,
      initialText: text,
      onFocus: (event: FocusEvent) => {
        setIsFocused(true);
        onFocus?.(event);
      },
      onBlur: (event: BlurEvent) => {
        setIsFocused(false);
        onBlur?.(event);
      },
    },
  };
}
