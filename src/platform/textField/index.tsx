import { useImperativeHandle, useLayoutEffect, useState } from 'react';
import { TextInput } from 'react-native';

import type { TextFieldProps } from './types';

export type { TextFieldHandle } from './types';

/** For a button inside the field: on phones a tap leaves the focus where it is. */
export const keepFocus = {};

export function TextField({ initialText, ref, inputRef, ...props }: TextFieldProps) {
  // A text is handed over by `value` for one drawing. It stays as the default: a default that changed would be written
  // into the field as well.
  const [given, setGiven] = useState({ text: initialText, isNew: false });
  useImperativeHandle(ref, () => ({ setText: (text) => setGiven({ text, isNew: true }) }), []);
  useLayoutEffect(() => {
    if (given.isNew) setGiven({ text: given.text, isNew: false });
  }, [given]);
  return <TextInput {...props} ref={inputRef} defaultValue={given.text} value={given.isNew ? given.text : undefined} />;
}
