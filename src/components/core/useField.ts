import { useState } from 'react';
import type { BlurEvent, FocusEvent, TextInputProps } from 'react-native';

import { typedBehind } from '../../services/text/typedBehind';
import { isValidText, type FieldRules } from './fieldRules';

export interface FieldProps extends FieldRules, Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  /** The text at the start. */
  defaultValue?: string;
  /** Told of every change that the field takes, with its validity. */
  onChangeText?: (text: string, isValid?: boolean) => void;
}

/** What every text field knows: its text, whether that is valid, and whether it is being written. */
export function useField({ defaultValue = '', onChangeText, onFocus, onBlur, ...rules }: FieldProps) {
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
    return true;
  };
  return {
    text,
    isFocused,
    /** The last change made the text too long. */
    isRefused,
    isValid: isValidText(text, { ...rules, required: rules.required && isTouched }),
    clear: () => take(''),
    replace: setText,
    input: {
      text,
      /** Takes a change, unless that makes the text too long. What came too long may shrink. */
      onChangeText: (next: string) => {
        if (!rules.maxCharacter || next.length <= rules.maxCharacter || next.length < text.length) return take(next);
        // The last Korean syllable had taken the first letter of the one that finds no room.
        const own = next.slice(0, text.length);
        const isOpen = Boolean(typedBehind(own, text));
        if (isOpen) take(own);
        setIsRefused(true);
        return isOpen;
      },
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
