import { Path, Svg } from 'react-native-svg';

const LENGTH = 7;

/** The triangle between a hint and what it explains. */
export function Pointer({ to, color, base }: { to: 'up' | 'down' | 'right'; color: string; base: number }) {
  const paths = {
    up: `M0 ${LENGTH}H${base}L${base / 2} 0Z`,
    down: `M0 0H${base}L${base / 2} ${LENGTH}Z`,
    right: `M0 0V${base}L${LENGTH} ${base / 2}Z`,
  };
  const [width, height] = to === 'right' ? [LENGTH, base] : [base, LENGTH];
  return (
    <Svg width={width} height={height}>
      <Path d={paths[to]} fill={color} />
    </Svg>
  );
}
