import { useRef, useState } from 'react';

import type { TextFieldHandle } from '../../../platform/textField';

/** What somebody writes in a field. It stays until it has been sent, and with it what is typed meanwhile. */
export function useWriting(initialText = '') {
  const field = useRef<TextFieldHandle>(null);
  const [text, setText] = useState(initialText);
  const typed = useRef(initialText);
  const change = (next: string) => {
    typed.current = next;
    setText(next);
  };
  return {
    text,
    /** For the text field. */
    input: { ref: field, initialText, onChangeText: change },
    replace: (next: string) => {
      field.current?.setText(next);
      change(next);
    },
    /** Takes what has been sent out of the field. */
    clear: (sent: string) => {
      const rest = typed.current.startsWith(sent) ? typed.current.slice(sent.length) : typed.current;
      field.current?.setText(rest);
      change(rest);
    },
  };
}
