import { TouchableOpacity, View, type TouchableOpacityProps, type ViewStyle } from 'react-native';

import { NeutralColor } from '../core/colors';

/** Lengths, given as `h={48}` or as the flag `h48`. */
const lengths = {
  h: 'height',
  w: 'width',
  ph: 'paddingHorizontal',
  pt: 'paddingTop',
  pb: 'paddingBottom',
  mr: 'marginRight',
  mt: 'marginTop',
  border: 'borderWidth',
  rounded: 'borderRadius',
} as const satisfies Record<string, keyof ViewStyle>;
type Length = keyof typeof lengths;

const flags = {
  flexRow: { flexDirection: 'row' },
  flexColumn: { flexDirection: 'column' },
  alignCenter: { alignItems: 'center' },
  justifyCenter: { justifyContent: 'center' },
  bgNeutral40: { backgroundColor: NeutralColor['neutral-40'] },
} as const satisfies Record<string, ViewStyle>;
type Flag = keyof typeof flags;

type Shorthands = { [name in Length]?: number } & { [name in `${Length}${number}`]?: boolean } & {
  [name in Flag]?: boolean;
} & { flex?: boolean | number; flexShrink?: boolean | number; borderColor?: string };

type DivProps = Shorthands & TouchableOpacityProps;

const isLength = (name: string): name is Length => name in lengths;
const isFlag = (name: string): name is Flag => name in flags;

function split(props: DivProps) {
  const style: ViewStyle = {};
  const rest: Record<string, unknown> = {};
  for (const [name, value] of Object.entries(props)) {
    const [, length = '', points] = /^([a-z]+)(\d+)$/.exec(name) ?? [];
    if (isLength(name)) style[lengths[name]] = Number(value);
    else if (isLength(length)) style[lengths[length]] = value ? Number(points) : undefined;
    else if (isFlag(name)) Object.assign(style, value && flags[name]);
    else if (name === 'flex' || name === 'flexShrink') style[name] = Number(value);
    else if (name === 'borderColor') style.borderColor = props.borderColor;
    else rest[name] = value;
  }
  return { style, rest };
}

/** A box whose layout is written as short properties. */
export function Div(props: DivProps) {
  const { style, rest } = split(props);
  const Box = props.onPress ? TouchableOpacity : View;
  return <Box {...rest} style={[style, props.style]} />;
}

export const Row = (props: DivProps) => <Div {...props} flexRow />;
export const Col = (props: DivProps) => <Div {...props} flexColumn />;
