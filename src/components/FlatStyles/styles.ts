import { Dimensions, StyleSheet, type TextStyle } from 'react-native';

import { LanguageCode } from '../../i18n';
import { deviceLocale } from '../../platform/locale';
import { TextColors } from '../core/colors';

export const colorStyles = {
  red_FF5A5A: '#FF5A5A',
  red_E32633: '#E32633',
  blue_2F80ED: '#2F80ED',
  yellow_FFC759: '#FFC759',
  yellow_FFCB65: '#FFCB65',
  violet_5D6EC9: '#5D6EC9',
  gray_F9F9FC: '#F9F9FC',
  gray_F8F8F8: '#F8F8F8',
  gray_F0F0F0: '#F0F0F0',
  gray_C7C7C7: '#C7C7C7',
  gray_9B9B9B: '#9B9B9B',
  gray_6D6D6D: '#6D6D6D',
  gray_606060: '#606060',
  gray_4B4B4B: '#4B4B4B',
  white: '#FFFFFF',
  black: 'black',
  black_131417: '#131417',
  black_2D3E51: '#2D3E51',
  transparent: 'transparent',
  gray_E6E9F3: '#E6E9F3',
} as const;

// This look follows the language of the device, whatever is chosen in the app. Its fonts have no Japanese letters.
const isJapanese = deviceLocale().slice(0, 2) === LanguageCode.ja;

const style =
  (fontFamily: string) =>
  (fontSize: number, lineHeight?: number, letterSpacing?: number): TextStyle => ({
    fontSize,
    lineHeight,
    letterSpacing,
    color: colorStyles.gray_4B4B4B,
    fontFamily: isJapanese ? undefined : fontFamily,
    includeFontPadding: false,
  });
const regular = style('Pretendard-Regular');
const bold = style('Pretendard-Bold');

export const textStyles = StyleSheet.create({
  r_23: { ...regular(14, 22, 0.01), color: TextColors.light.secondary },
  r_22: regular(22, 36, -0.2),
  r_20: regular(20, 32, -0.2),
  r_18: regular(18, 28, -0.2),
  r_16: regular(16, 24, -0.4),
  r_15: regular(15, 24, -0.4),
  r_14: regular(14, 24, -0.4),
  r_12: regular(12, 16, -0.2),
  r_11: regular(11, 16, -0.2),
  r_10: regular(10, 15, -0.2),
  b_24: bold(24),
  b_22: bold(22, 36, -0.2),
  b_20: bold(20, 26, -0.2),
  b_18: bold(18, 28, -0.2),
  b_16: bold(16, 24, -0.4),
  b_15: bold(15, 24, -0.4),
  b_14: bold(14, 24, -0.4),
  b_12: bold(12, 16, -0.2),
  b_11: bold(11, 16, -0.2),
  b_10: bold(10),
  b_8: bold(8),
});

export const viewStyles = StyleSheet.create({
  /** The backdrop of the oldest overlays, as large as the window was at the start. */
  lightBox: {
    position: 'absolute',
    width: Dimensions.get('window').width,
    height: Dimensions.get('window').height,
    backgroundColor: 'rgba(75,75,75,0.4)',
  },
});
