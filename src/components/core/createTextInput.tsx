import { useEffect, useEffectEvent, useImperativeHandle, useState, type ComponentType, type Ref } from 'react';
import {
  StyleSheet,
  View,
  type StyleProp,
  type TextInput,
  type TextInputProps,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { picture } from '../../pictures';
import { TextField } from '../../platform/textField';
import { CImage, type IconSpec } from './CImage';
import { NeutralColor } from './colors';
import { FieldButton } from './FieldButton';
import { extractMargin, type Sides } from './sides';
import { useField, type FieldProps } from './useField';

interface TextInputAProps<Size>
  extends FieldProps, Omit<TextInputProps, 'value' | 'defaultValue' | 'onChangeText' | 'onFocus' | 'onBlur' | 'style'> {
  size?: Size;
  margin?: Sides;
  /** At most two, before the text. */
  iconGroup?: readonly IconSpec[];
  hideLimitText?: boolean;
  hideClearButton?: boolean;
  textAlignCenter?: boolean;
  /** Given at all, it lets the person show and hide the text; true masks it at first. */
  secureTextEntry?: boolean;
  style?: StyleProp<TextStyle>;
  inputRef?: Ref<TextInput>;
  ref?: Ref<TextInputAHandle>;
}

export interface TextInputAHandle {
  getValue: () => string;
  /** Replaces the text without telling anybody. */
  updateValue: (text: string) => void;
}

interface State {
  isFocused: boolean;
  isValid: boolean;
}

/** What a look decides about its text field. */
interface FieldLook<Size extends string> {
  heights: { readonly [size in Size]: number } & { readonly medium: number };
  /** The outer ring, and the box inside it. */
  ring: (state: State) => ViewStyle;
  box: (state: State) => ViewStyle;
  icons: ViewStyle;
  text: (field: { hasIcons: boolean; hideClearButton: boolean; height: number; multiline: boolean }) => TextStyle;
  placeholderColor: string;
  Counter: ComponentType<{ children: string; isEmpty: boolean; isBelow: boolean }>;
  /** The counter of a field of several lines stands under them. */
  countsBelow: boolean;
  /** A later start text takes the place of what is there. */
  followsDefault: boolean;
}

/** Makes the text field of a look. */
export function createTextInput<Size extends string>(look: FieldLook<Size>) {
  return function TextInputA(props: TextInputAProps<Size>) {
    const { size, margin, iconGroup = [], hideLimitText, hideClearButton = false, ...rest } = props;
    const { textAlignCenter, secureTextEntry, style, ref, ...input } = rest;
    const { multiline = false, defaultValue, maxCharacter } = input;
    const field = useField(input);
    const { text, isFocused, replace } = field;
    const isValid = field.isValid && !field.isRefused;
    const [isMasked, setIsMasked] = useState(secureTextEntry);

    useImperativeHandle(ref, () => ({ getValue: () => text, updateValue: replace }));
    const follow = useEffectEvent((next: string) => next !== text && replace(next));
    useEffect(() => {
      if (look.followsDefault && defaultValue !== undefined) follow(defaultValue);
    }, [defaultValue]);

    if (iconGroup.length > 2) throw new Error('TextInputA icon group can only contain two icons.');
    const hasIcons = iconGroup.length > 0;
    const isCounted = isFocused && maxCharacter && !hideLimitText;
    const isBelow = multiline && look.countsBelow;
    const counter = isCounted ? (
      <look.Counter isEmpty={!text} isBelow={isBelow}>{`${text.length}/${maxCharacter}`}</look.Counter>
    ) : null;
    const height = look.heights[size ?? 'medium'] ?? look.heights.medium;
    return (
      <View style={[look.ring({ isFocused, isValid }), extractMargin(margin)]}>
        <View style={look.box({ isFocused, isValid })}>
          <View style={styles.row}>
            {hasIcons && (
              <View style={[styles.row, look.icons]}>
                {iconGroup.map(({ src, size: edge }, index) => (
                  <CImage key={index} src={src} size={edge} />
                ))}
              </View>
            )}
            <TextField
              accessibilityLabel={input.placeholder}
              // Several lines grow with their text; only in a box of a fixed height do they scroll.
              scrollEnabled={multiline && StyleSheet.flatten(style)?.height !== undefined}
              {...input}
              {...field.input}
              secureTextEntry={isMasked}
              isSecret={secureTextEntry !== undefined}
              placeholderTextColor={look.placeholderColor}
              style={[
                styles.text,
                multiline && styles.lines,
                look.text({ hasIcons, hideClearButton, height, multiline }),
                textAlignCenter && styles.centred,
                input.editable === false && styles.fixed,
                style,
              ]}
            />
            {!isBelow && counter}
            {isFocused && text && !hideClearButton && !secureTextEntry ? (
              <FieldButton name="name_clear_text" src={picture('IC_CONTENTS_REMOVE')} onPress={field.clear} />
            ) : null}
            {text && secureTextEntry !== undefined ? (
              <FieldButton
                name={isMasked ? 'name_show_password' : 'name_hide_password'}
                src={picture(isMasked ? 'IC_CONTENTS_VIEW_MEDIUM_INACTIVE' : 'IC_CONTENTS_VIEW_MEDIUM_ACTIVE')}
                onPress={() => setIsMasked(!isMasked)}
              />
            ) : null}
          </View>
          {isBelow && counter}
        </View>
      </View>
    );
  };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1, minWidth: 0, color: '#131417', fontFamily: 'Pretendard-Regular', fontSize: 14 },
  lines: { lineHeight: 20 },
  /** Nobody wonders why it takes no letters. */
  fixed: { borderRadius: 12, backgroundColor: NeutralColor['neutral-90'] },
  centred: { textAlign: 'center', paddingHorizontal: 0, paddingLeft: 0, paddingRight: 0 },
});
