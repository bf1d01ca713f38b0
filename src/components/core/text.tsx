import type { ReactNode } from 'react';
import { StyleSheet, Text, View, type TextLayoutEvent, type TextStyle } from 'react-native';

import type { LinkedWords } from '../../services/text/findLinks';
import type { TextColor, Theme } from './colors';
import { LinkedText, type RouteData } from './LinkedText';
import { extractMargin, type Sides } from './sides';
import { TouchableScale } from './touchables';

type TextWeight = 'bold' | 'semi-bold' | 'regular';
type FontName = 'Pretendard-Bold' | 'Pretendard-SemiBold' | 'Pretendard-Regular';

/** A run of text with a look of its own. */
export interface TextSegment {
  value?: string;
  /** A colour token of the look that draws it, or a colour. */
  color?: TextColor;
  /** Followed by the light look; in the current one the style decides. */
  bold?: TextWeight;
  textDecorationLine?: TextStyle['textDecorationLine'];
  onPress?: () => void;
  /** A piece of code, on a grey ground; in the current look only. */
  isCodeText?: boolean;
}

/** Many components take a plain text for a segment. */
export const asSegment = (text: string | TextSegment = {}): TextSegment =>
  typeof text === 'string' ? { value: text } : text;

type SegmentList = readonly (TextSegment | false | null | undefined)[];
export type TextContent = string | TextSegment | SegmentList | null;

/** One line of a type scale; where it names a font, that holds whatever weight is asked for. */
export interface TypeStyle {
  fontSize: number;
  lineHeight: number;
  letterSpacing: number;
  fontFamily?: FontName;
}

interface TextProps {
  children?: TextContent;
  color?: TextColor;
  /** Wins over the weight of the segments. */
  bold?: TextWeight;
  theme?: Theme;
  margin?: Sides;
  numberOfLines?: number;
  textAlign?: TextStyle['textAlign'];
  /** The text takes the free space along its parent's main axis, and no more. */
  fillWidth?: boolean;
  /** The text may become narrower than it is by nature. */
  shrinkWidth?: boolean;
  onPress?: () => void;
  /** Web addresses and, with `routeData`, post numbers can be pressed; the text itself can't. */
  useHyperLink?: boolean;
  routeData?: RouteData;
  /** Of a plain text: these words can be pressed like addresses. */
  linkedWords?: readonly LinkedWords[];
  /** Web addresses can be pressed; the text itself can't. */
  turnOnHyperLink?: boolean;
  onTextLayout?: (event: TextLayoutEvent) => void;
  accessibilityRole?: 'header';
  /** What screen readers say instead. */
  'aria-label'?: string;
}

/** What a look decides about its texts. */
export interface TextLook {
  colors: Record<Theme, Readonly<Record<string, string>>>;
  /** The colour where none is named; without one, the toolkit's own. */
  ink?: string;
  codeGround?: string;
  /** A single segment without text still takes its margins. */
  keepsEmptySegment: boolean;
}

const fonts: Record<TextWeight, FontName> = {
  bold: 'Pretendard-Bold',
  'semi-bold': 'Pretendard-SemiBold',
  regular: 'Pretendard-Regular',
};

const isList = (content: TextContent): content is SegmentList => Array.isArray(content);

/** Makes the text component of one style of a look. */
export function createText(look: TextLook, { fontFamily, ...type }: TypeStyle) {
  const font = (weight: TextWeight = 'regular') => fontFamily ?? fonts[weight];
  const base: TextStyle = { ...type, includeFontPadding: false };

  return function Typography({ children, color, bold, theme = 'light', margin, onPress, ...props }: TextProps) {
    const {
      useHyperLink = false,
      turnOnHyperLink = false,
      routeData,
      linkedWords,
      fillWidth,
      shrinkWidth,
      textAlign,
      ...rest
    } = props;
    if (!children) return null;
    const hasLinks = useHyperLink || turnOnHyperLink;
    const write = (text: string) =>
      hasLinks ? (
        <LinkedText routeData={routeData} linkedWords={linkedWords} theme={theme}>
          {text}
        </LinkedText>
      ) : (
        text
      );
    const colorOf = (token?: TextColor) => (token?.startsWith('#') ? token : token && look.colors[theme][token]);
    const ownColor = colorOf(color) ?? look.ink;
    const lookOf = (segment: TextSegment, ink: string | undefined): TextStyle => ({
      color: ink,
      fontFamily: font(bold ?? segment.bold),
      textDecorationLine: segment.textDecorationLine,
    });
    const run = (segment: TextSegment, ink: string | undefined, key?: number) =>
      segment.value ? (
        <Text
          key={key}
          allowFontScaling={false}
          accessibilityRole={segment.onPress && 'link'}
          onPress={segment.onPress}
          style={[lookOf(segment, ink), segment.isCodeText && { backgroundColor: look.codeGround }]}
        >
          {write(segment.value)}
        </Text>
      ) : null;

    let content: ReactNode;
    let ownLook: TextStyle = { color: ownColor, fontFamily: font(bold) };
    if (isList(children))
      content = children.map((segment, index) => {
        if (!segment) return null;
        return run(segment, segment.color ? (colorOf(segment.color) ?? ownColor) : (look.ink ?? ownColor), index);
      });
    else {
      const segment = asSegment(children);
      const ink = segment.color ? (colorOf(segment.color) ?? look.ink) : ownColor;
      if (segment.value && !segment.onPress && !segment.isCodeText) {
        // Most texts are one plain run, which needs no element of its own.
        content = write(segment.value);
        ownLook = lookOf(segment, ink ?? ownColor);
      } else content = run(segment, ink);
      if (!content && !look.keepsEmptySegment) return null;
    }

    const text = (
      <Text
        {...rest}
        allowFontScaling={false}
        lineBreakStrategyIOS="hangul-word"
        style={[
          base,
          ownLook,
          { textAlign },
          margin !== undefined && extractMargin(margin),
          fillWidth && styles.fill,
          shrinkWidth && styles.shrink,
        ]}
      >
        {content}
      </Text>
    );
    return onPress && !hasLinks ? <TextButton onPress={onPress}>{text}</TextButton> : text;
  };
}

function TextButton({ onPress, children }: { onPress: () => void; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <TouchableScale onPress={onPress} activeColor="white" containerStyle={styles.button}>
        {children}
      </TouchableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, flexShrink: 1 },
  shrink: { flexShrink: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { flexGrow: 0, flexShrink: 1, paddingHorizontal: 3, paddingVertical: 7 },
});
