import { View } from 'react-native';

import { Light, NeutralColor } from '../core/colors';
import { createTextInput } from '../core/createTextInput';
import { AlertColor } from './colors';
import { BodyL } from './typography';

/** Heights of the text field. */
export const TEXT_INPUT_SIZE_MAP = { small: 40, medium: 44 } as const;

export const TextInputA = createTextInput({
  heights: TEXT_INPUT_SIZE_MAP,
  ring: ({ isFocused, isValid }) => ({
    borderWidth: 4,
    borderRadius: 16,
    borderColor: !isValid ? 'rgba(255,68,56,0.3)' : isFocused ? Light[200] : NeutralColor['neutral-100'],
  }),
  box: ({ isFocused, isValid }) => ({
    borderRadius: 12,
    overflow: 'hidden',
    borderWidth: isFocused ? 2 : 1,
    // The thicker line grows inwards: nothing moves.
    padding: isFocused ? 0 : 1,
    borderColor: !isValid ? AlertColor['alert-critical'] : NeutralColor[isFocused ? 'neutral-10' : 'neutral-60'],
  }),
  icons: { marginLeft: 16, marginRight: 8 },
  text: ({ hasIcons, hideClearButton, height, multiline }) => ({
    letterSpacing: 0.15,
    minHeight: height,
    height: multiline ? undefined : height,
    paddingLeft: hasIcons ? 0 : 16,
    paddingRight: hideClearButton ? 16 : 8,
    // Several lines begin where a single one stands.
    paddingVertical: multiline ? 12 : 0,
    textAlignVertical: multiline ? 'top' : 'center',
  }),
  placeholderColor: NeutralColor['neutral-60'],
  Counter: ({ children, isEmpty, isBelow }) => (
    <View
      style={
        isBelow ? { alignSelf: 'flex-end', paddingRight: 16, paddingBottom: 10 } : { paddingRight: isEmpty ? 12 : 8 }
      }
    >
      <BodyL color="neutral-40">{children}</BodyL>
    </View>
  ),
  countsBelow: true,
  followsDefault: true,
});
