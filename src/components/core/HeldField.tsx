import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { TextField, type TextFieldHandle } from '../../platform/textField';
import type { TextFieldProps } from '../../platform/textField/types';
import type { Writing } from '../../services/writing/writing';
import { store } from '../../state';

interface Props<Form> extends Omit<TextFieldProps, 'initialText' | 'onChangeText' | 'ref'> {
  writing: Writing<Form>;
  /** The field's part of what is written. Where it becomes another part, the field wants another `key`. */
  read: (form: Form) => string;
  put: (now: Form, text: string) => Form;
}

/** A text field whose words outlive it: what is sent leaves it, what is typed meanwhile stays. */
export function HeldField<Form>({ writing: { written, write }, read, put, ...props }: Props<Form>) {
  const field = useRef<TextFieldHandle>(null);
  const [initialText] = useState(() => read(store.get(written)));
  const shown = useRef(initialText);
  const follow = useEffectEvent(() => {
    const text = read(store.get(written));
    if (text === shown.current) return;
    shown.current = text;
    field.current?.setText(text);
  });
  useEffect(() => store.sub(written, () => follow()), [written]);
  const type = (text: string) => {
    shown.current = text;
    write((now) => put(now, text));
  };
  return <TextField {...props} ref={field} initialText={initialText} onChangeText={type} />;
}
