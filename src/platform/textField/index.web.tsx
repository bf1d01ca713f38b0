import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { TextInput, type TextStyle } from 'react-native';

import type { TextFieldProps } from './types';

/** For a button inside the field: a click would take the focus away. */
export const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() };

const isField = (node: unknown): node is HTMLInputElement | HTMLTextAreaElement =>
  node instanceof HTMLInputElement || node instanceof HTMLTextAreaElement;

function write(node: unknown, text: string) {
  if (!isField(node)) return;
  // Fields for addresses tell no caret.
  const caret = node.selectionStart;
  const grown = node.value.length - text.length;
  node.value = text;
  if (caret !== null) node.setSelectionRange(Math.max(0, caret - grown), Math.max(0, caret - grown));
}

/** As on phones, a field of several lines is as high as its text. */
const growing: TextStyle & { fieldSizing: string } = { fieldSizing: 'content' };

export function TextField({ text, isSecret, inputRef, onChangeText, ...props }: TextFieldProps) {
  const [initial] = useState(text);
  const field = useRef<TextInput>(null);
  const isComposing = useRef(false);
  /** A text that came while a syllable was being put together: to write into one breaks it. */
  const later = useRef<string>(undefined);

  useImperativeHandle<TextInput | null, TextInput | null>(inputRef, () => field.current);
  const written = useRef(text);
  const put = (next: string) => {
    written.current = next;
    if (isComposing.current) later.current = next;
    else write(field.current, next);
  };
  useLayoutEffect(() => {
    if (text !== written.current) put(text);
  }, [text]);

  useEffect(() => {
    const node: unknown = field.current;
    if (!isField(node)) return;
    const begin = () => {
      isComposing.current = true;
    };
    const end = () => {
      isComposing.current = false;
      if (later.current !== undefined) write(node, later.current);
      later.current = undefined;
    };
    node.addEventListener('compositionstart', begin);
    node.addEventListener('compositionend', end);
    return () => {
      node.removeEventListener('compositionstart', begin);
      node.removeEventListener('compositionend', end);
    };
  }, []);

  const change = (typed: string) => {
    const before = written.current;
    later.current = undefined;
    written.current = typed;
    if (onChangeText(typed) === false) put(before);
  };
  return (
    <TextInput
      {...props}
      {...(isSecret && { autoCorrect: false, spellCheck: false })}
      ref={field}
      defaultValue={initial}
      onChangeText={change}
      style={[props.multiline && growing, props.style]}
    />
  );
}
