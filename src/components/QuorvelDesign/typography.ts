import { NeutralColor } from '../core/colors';
import { createText, type TextLook, type TypeStyle } from '../core/text';

const look: TextLook = {
  colors: { light: NeutralColor, dark: NeutralColor },
  ink: NeutralColor['neutral-10'],
  codeGround: NeutralColor['neutral-90'],
  keepsEmptySegment: true,
};

const bold = 'Pretendard-Bold';
const semiBold = 'Pretendard-SemiBold';
const regular = 'Pretendard-Regular';

const scale = {
  DisplayL: { fontSize: 57, lineHeight: 64, letterSpacing: 0, fontFamily: bold },
  DisplayM: { fontSize: 45, lineHeight: 52, letterSpacing: 0, fontFamily: bold },
  DisplayS: { fontSize: 40, lineHeight: 44, letterSpacing: 0, fontFamily: bold },
  HeadlineL: { fontSize: 32, lineHeight: 40, letterSpacing: 0, fontFamily: bold },
  HeadlineM: { fontSize: 28, lineHeight: 36, letterSpacing: 0, fontFamily: bold },
  HeadlineS: { fontSize: 24, lineHeight: 32, letterSpacing: 0, fontFamily: bold },
  TitleXL: { fontSize: 22, lineHeight: 28, letterSpacing: 0, fontFamily: semiBold },
  TitleL: { fontSize: 17, lineHeight: 28, letterSpacing: 0, fontFamily: semiBold },
  TitleM: { fontSize: 15, lineHeight: 24, letterSpacing: 0.15, fontFamily: semiBold },
  TitleS: { fontSize: 13, lineHeight: 20, letterSpacing: 0.1, fontFamily: semiBold },
  LabelL: { fontSize: 14, lineHeight: 20, letterSpacing: 0.1, fontFamily: bold },
  LabelM: { fontSize: 12, lineHeight: 16, letterSpacing: 0.5, fontFamily: bold },
  BodyL: { fontSize: 15, lineHeight: 24, letterSpacing: 0.15, fontFamily: regular },
  BodyM: { fontSize: 13, lineHeight: 20, letterSpacing: 0.25, fontFamily: regular },
} as const satisfies Record<string, TypeStyle>;

export const FontStyles = Object.keys(scale);

export const createTypographyComponent = (style: keyof typeof scale) => createText(look, scale[style]);

export const DisplayL = createTypographyComponent('DisplayL');
export const DisplayM = createTypographyComponent('DisplayM');
export const DisplayS = createTypographyComponent('DisplayS');
export const HeadlineL = createTypographyComponent('HeadlineL');
export const HeadlineM = createTypographyComponent('HeadlineM');
export const HeadlineS = createTypographyComponent('HeadlineS');
export const TitleXL = createTypographyComponent('TitleXL');
export const TitleL = createTypographyComponent('TitleL');
export const TitleM = createTypographyComponent('TitleM');
export const TitleS = createTypographyComponent('TitleS');
export const LabelL = createTypographyComponent('LabelL');
export const LabelM = createTypographyComponent('LabelM');
export const BodyL = createTypographyComponent('BodyL');
export const BodyM = createTypographyComponent('BodyM');

/** The one text of this look that follows the weight of its segments. */
export const WeightedBodyM = createText(look, { ...scale.BodyM, fontFamily: undefined });
