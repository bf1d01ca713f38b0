import { memo } from 'react';
import { Path, Svg } from 'react-native-svg';

import type { Drawing, DrawingProps } from '../../pictures/types';
import { NeutralColor, type HexColor } from './colors';
import { icons } from './icons';

export type IconName = keyof typeof icons;

type Look = {
  color?: keyof typeof NeutralColor | HexColor;
  /** The filled form in place of the outline. */
  solid?: boolean;
};

const colors: Readonly<Record<string, string>> = NeutralColor;

type Props = Look & { name: IconName; size?: 18 | 24 | 32 };

/** An icon of the icon set. It is decoration: the control around it carries the name for screen readers. */
export const Icon = memo(function Icon({ name, size = 24, ...look }: Props) {
  return <Outline name={name} width={size} height={size} {...look} />;
});

function Outline({ name, color = 'neutral-10', solid = false, ...box }: Look & { name: IconName } & DrawingProps) {
  const ink = colors[color] ?? color;
  // The library's line is made for 24 points and more; below, it needs a little more weight.
  const thin = !solid && Number(box.width) <= 18;
  return (
    <Svg viewBox="0 0 256 256" {...box}>
      <Path
        d={icons[name][solid ? 1 : 0]}
        fill={ink}
        fillRule="evenodd"
        stroke={thin ? ink : undefined}
        strokeWidth={8}
      />
    </Svg>
  );
}

const drawings = new Map<string, Drawing>();

/** The same icon as a picture, for components that take one as `src`. */
export function icon(name: IconName, { color, solid }: Look = {}): Drawing {
  const key = `${name} ${color} ${solid}`;
  let drawing = drawings.get(key);
  if (!drawing) {
    drawing = { default: (box: DrawingProps) => <Outline {...box} name={name} color={color} solid={solid} /> };
    drawings.set(key, drawing);
  }
  return drawing;
}
