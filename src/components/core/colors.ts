/** The colour tables that the current look and the light one share. */
export const ContainerColors = {
  white: '#ffffff',
  black: '#000000',
  /** The backdrop behind modal surfaces. */
  dimmed: 'rgba(61,68,88,0.9)',
  f2f3f7: '#f2f3f7',
} as const;

export const Light = {
  50: '#f2f3f7',
  100: '#d7dbe7',
  200: '#bcc4d8',
  300: '#a2acc8',
  400: '#8794b8',
  500: '#6e7a9f',
  600: '#555f7b',
  700: '#3d4458',
  800: '#252935',
  900: '#0c0e12',
} as const;

export const IconColors = {
  light: { active: '#0c0e12', enable: '#6e7a9f', disabled: '#bcc4d8', normal: '#43db64', abnormal: '#ff3f3f' },
  dark: { active: '#ffffff', enable: '#f5f5f5', disabled: '#555f7b', normal: '#43db64', abnormal: '#ff3f3f' },
} as const;

const onLight = {
  white: '#ffffff',
  primary: '#0c0e12',
  secondary: '#6e7a9f',
  tertiary: '#bcc4d8',
  normal: '#43db64',
  abnormal: '#ff3f3f',
} as const;

/** Colours that are their own names. */
const named = (colors: string): Readonly<Record<HexColor, string>> =>
  Object.fromEntries(colors.split(/\s+/).map((color) => [color, color]));

export const TextColors = {
  light: {
    ...onLight,
    ...named(`#fe9999 #dd7dcf #20c788 #7c7c8c #eb6c6c #eb5271 #3cd5bc #e7fffa #e9e5ff #8170ff #fdf0eb #ffab9d
      #ff8a8a #ff4438 #1ccb6c`),
  },
  dark: {
    primary: '#ffffff',
    secondary: '#8794b8',
    tertiary: '#555f7b',
    normal: '#43db64',
    abnormal: '#ff3f3f',
    ...named(`#fe9999 #dd7dcf #20c788 #7c7c8c #eb6c6c #3cd5bc #e7fffa #e9e5ff #8170ff #fdf0eb #ffab9d #ff4438`),
  },
} as const;

export const ButtonColors = {
  light: onLight,
  dark: {
    white: '#ffffff',
    primary: '#575f79',
    secondary: '#8794b8',
    tertiary: '#555f7b',
    normal: '#43db64',
    abnormal: '#ff3f3f',
  },
} as const;

/** Darker as the shade rises. */
export const CategoryColors = {
  sea: { 100: '#738cff', 200: '#4d6bff', 300: '#4353ff', 400: '#3545ee', 500: '#323ed1' },
  sky: { 100: '#85d0ff', 200: '#63bbff', 300: '#4fadff', 400: '#3fa1f7', 500: '#2d98e4' },
  green: { 100: '#7fefbf', 200: '#47e6a4', 300: '#38d996', 400: '#20c788', 500: '#12b878' },
  pitch: { 100: '#ffcecc', 200: '#ffbfb5', 300: '#ffab9d', 400: '#f29888', 500: '#e88d7b' },
  red: { 100: '#ffa6b8', 200: '#ff7994', 300: '#ff6382', 400: '#eb5271', 500: '#db4b68' },
  pink: { 100: '#f39ce8', 200: '#dd7dcf', 300: '#d36ec6', 400: '#c263b5', 500: '#b957ad' },
  purple: { 100: '#b2a7f8', 200: '#a296f2', 300: '#9085da', 400: '#7d6fc7', 500: '#6d5fb3' },
  emeraldGreen: { 100: '#9effed', 200: '#5cf2d7', 300: '#51e2c7', 400: '#3cd5bc', 500: '#34c9b2' },
  milkyGreen: { 100: '#d3ffcc', 200: '#beffaf', 300: '#b4f4a6', 400: '#a3e499', 500: '#8ad47d' },
  lemonYellow: { 100: '#feffde', 200: '#fcffb9', 300: '#ffffae', 400: '#f7f492', 500: '#ece778' },
  lightPitch: { 100: '#ffe8cd', 200: '#ffdab3', 300: '#ffd2a1', 400: '#fbc087', 500: '#edab75' },
  pastelRed: { 100: '#ffc4c6', 200: '#ff9ea0', 300: '#ff8a8a', 400: '#fa7979', 500: '#eb6c6c' },
  palePink: { 100: '#ffb5f8', 200: '#f7a3ef', 300: '#ef97e6', 400: '#e683dc', 500: '#d874cb' },
  greenPurple: { 100: '#a59eff', 200: '#8170ff', 300: '#7056f5', 400: '#654ce6', 500: '#5b40d1' },
} as const;

/** Pale backgrounds. */
export const BadgeColors = {
  red: '#FDEBEB',
  orange: '#FDF0EB',
  yellow: '#FFF7CC',
  green: '#E7FFFA',
  purple: '#E9E5FF',
  blue: '#EBECFD',
  skyblue: '#ECF6FE',
  gray: '#F2F3F7',
} as const;

export type Theme = 'light' | 'dark';
export type HexColor = `#${string}`;

/** The 13 greys of the current look, 0 the darkest. */
export const NeutralColor = {
  'neutral-0': '#000000',
  'neutral-10': '#232427',
  'neutral-20': '#47494e',
  'neutral-30': '#6a6d75',
  'neutral-40': '#8d919c',
  'neutral-50': '#b1b5c2',
  'neutral-60': '#c0c4cf',
  'neutral-70': '#d0d3db',
  'neutral-80': '#e0e2e7',
  'neutral-85': '#e9eaee',
  'neutral-90': '#eff0f3',
  'neutral-95': '#f7f8f9',
  'neutral-100': '#ffffff',
} as const;

/** What names a text's colour: a token of the look that draws it, or the colour itself. */
export type TextColor = keyof typeof NeutralColor | keyof typeof TextColors.light | HexColor;
