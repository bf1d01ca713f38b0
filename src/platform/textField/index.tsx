import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { Platform, TextInput, type TextInputSubmitEditingEvent } from 'react-native';

import type { TextFieldProps } from './types';
import { withinLimit } from './withinLimit';
import { withoutMarks } from './withoutMarks';

/** For a button inside the field: on phones a tap leaves the focus where it is. */
export const keepFocus = {};

const isIos = Platform.OS === 'ios';

/** Masked fields are left alone by keyboards. In one that can be read, Android's would learn, and that of iOS turn Korean. */
const secret = { autoCorrect: false, spellCheck: false, autoCapitalize: 'none' } as const;
const readableSecret = {
  ...secret,
  keyboardType: isIos ? 'ascii-capable' : 'visible-password',
} as const;

export function TextField({ text, isSecret = false, inputRef, ...rest }: TextFieldProps) {
  const { onChangeText, onSubmitEditing, maxLength, ...props } = rest;
  // A text is handed over by `value` for one drawing. It stays as the default: a default that changed would be written
  // into the field as well.
  const [given, setGiven] = useState({ text, isNew: false });
  const written = useRef(text);
  const write = (next: string) => {
    written.current = next;
    setGiven({ text: next, isNew: true });
  };
  useLayoutEffect(() => {
    if (text !== written.current) write(text);
  }, [text]);
  useLayoutEffect(() => {
    if (given.isNew) setGiven({ text: given.text, isNew: false });
  }, [given]);
  const field = useRef<TextInput>(null);
  useImperativeHandle<TextInput | null, TextInput | null>(inputRef, () => field.current);
  // A field that goes takes Android's keyboard along only where it is told to.
  useLayoutEffect(() => {
    const input = field.current;
    return () => {
      if (input?.isFocused()) input.blur();
    };
  }, []);
  // Android forgets that it is a password when it is shown, so it hears that after it.
  const isShown = isSecret && !props.secureTextEntry;
  const [isReadable, setReadable] = useState(isShown);
  useLayoutEffect(() => setReadable(isShown), [isShown]);
  const isAddress = props.keyboardType === 'email-address';
  /** Its keyboard corrects the last word even as it goes. That of Android only suggests others, which may well help. */
  const isSearchOnIos = isIos && props.returnKeyType === 'search';
  const change = (typed: string) => {
    const before = written.current;
    // Keyboards put a blank behind an address that they have completed. Browsers leave it out by themselves.
    const next = isAddress ? withoutMarks(typed).trim() : typed;
    written.current = isIos && maxLength ? withinLimit(before, next, maxLength) : next;
    if (onChangeText(written.current) === false) written.current = before;
    if (written.current !== typed) write(written.current);
  };
  // A busy phone tells of the last letters and the return key at once: what they send is known with the next drawing.
  const [submitted, setSubmitted] = useState<TextInputSubmitEditingEvent>();
  const submit = useEffectEvent((event: TextInputSubmitEditingEvent) => onSubmitEditing?.(event));
  useLayoutEffect(() => {
    if (submitted) submit(submitted);
  }, [submitted]);
  return (
    <TextInput
      // No keyboard knows better how somebody's name is written, or what is searched for.
      autoCorrect={isAddress || props.autoComplete || isSearchOnIos ? false : undefined}
      // The largest letters of iOS would be cut off. On Android none are larger than that.
      maxFontSizeMultiplier={2}
      {...props}
      // On iPhones it would let nobody complete the last Korean syllable.
      maxLength={isIos ? undefined : maxLength}
      onChangeText={change}
      onSubmitEditing={(event) => {
        event.persist();
        setSubmitted(event);
      }}
      {...(isSecret && (isReadable ? readableSecret : secret))}
      ref={field}
      defaultValue={given.text}
      value={given.isNew ? given.text : undefined}
    />
  );
}
