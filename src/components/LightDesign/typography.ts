import { TextColors } from '../core/colors';
import { createText, type TextLook, type TypeStyle } from '../core/text';

const look: TextLook = { colors: TextColors, keepsEmptySegment: false };

const scale = {
  HeadingText1: { fontSize: 96, lineHeight: 120, letterSpacing: -1.44 },
  HeadingText2: { fontSize: 60, lineHeight: 72, letterSpacing: -0.3 },
  HeadingText3: { fontSize: 48, lineHeight: 60, letterSpacing: 0 },
  HeadingText4: { fontSize: 34, lineHeight: 42, letterSpacing: 0.09 },
  HeadingText5: { fontSize: 24, lineHeight: 30, letterSpacing: 0 },
  HeadingText6: { fontSize: 20, lineHeight: 26, letterSpacing: 0.03 },
  SubtitleText1: { fontSize: 16, lineHeight: 22, letterSpacing: 0.02 },
  SubtitleText2: { fontSize: 14, lineHeight: 20, letterSpacing: 0.01 },
  BodyText1: { fontSize: 20, lineHeight: 32, letterSpacing: -0.01 },
  BodyText2: { fontSize: 16, lineHeight: 26, letterSpacing: 0.02 },
  BodyText3: { fontSize: 14, lineHeight: 22, letterSpacing: 0.01 },
  CaptionText1: { fontSize: 12, lineHeight: 18, letterSpacing: 0.05 },
  CaptionText2: { fontSize: 10, lineHeight: 18, letterSpacing: 0.01 },
  ButtonText1: { fontSize: 16, lineHeight: 22, letterSpacing: 0.21 },
  ButtonText2: { fontSize: 14, lineHeight: 20, letterSpacing: 0.18 },
} as const satisfies Record<string, TypeStyle>;

export const FontStyles = Object.keys(scale);

export const createTextComponent = (style: keyof typeof scale) => createText(look, scale[style]);

export const HeadingText1 = createTextComponent('HeadingText1');
export const HeadingText2 = createTextComponent('HeadingText2');
export const HeadingText3 = createTextComponent('HeadingText3');
export const HeadingText4 = createTextComponent('HeadingText4');
export const HeadingText5 = createTextComponent('HeadingText5');
export const HeadingText6 = createTextComponent('HeadingText6');
export const SubtitleText1 = createTextComponent('SubtitleText1');
export const SubtitleText2 = createTextComponent('SubtitleText2');
export const BodyText1 = createTextComponent('BodyText1');
export const BodyText2 = createTextComponent('BodyText2');
export const BodyText3 = createTextComponent('BodyText3');
export const CaptionText1 = createTextComponent('CaptionText1');
export const CaptionText2 = createTextComponent('CaptionText2');
export const ButtonText1 = createTextComponent('ButtonText1');
export const ButtonText2 = createTextComponent('ButtonText2');
