import { Light } from '../core/colors';
import { createTextInput } from '../core/createTextInput';
import { faint } from './colors';
import { BodyText3 } from './typography';

/** Heights of the text field. */
export const TEXT_INPUT_SIZE_MAP = { small: 32, medium: 40, large: 48, xlarge: 56 } as const;

export const TextInputA = createTextInput({
  heights: TEXT_INPUT_SIZE_MAP,
  ring: ({ isFocused }) => ({ borderWidth: 4, borderRadius: 12, borderColor: isFocused ? Light[200] : 'white' }),
  box: ({ isFocused }) => ({ borderWidth: 2, borderRadius: 8, borderColor: isFocused ? Light[900] : Light[100] }),
  icons: { paddingLeft: 8 },
  text: ({ height, multiline }) => ({
    height,
    paddingHorizontal: 14,
    paddingVertical: multiline ? 10 : 0,
    textAlignVertical: multiline ? 'top' : 'center',
  }),
  placeholderColor: faint,
  Counter: ({ children, isEmpty }) => (
    <BodyText3 color={faint} margin={{ right: isEmpty ? 12 : 8 }}>
      {children}
    </BodyText3>
  ),
  countsBelow: false,
  followsDefault: false,
});
