import { LinearGradient } from 'expo-linear-gradient';

import type { GradientProps } from './types';

/** The two ends of a line through the middle of a square that reaches from corner to corner at the angle. */
function ends(degrees: number) {
  const angle = (degrees * Math.PI) / 180;
  const half = (Math.abs(Math.sin(angle)) + Math.abs(Math.cos(angle))) / 2;
  const x = Math.sin(angle) * half;
  const y = Math.cos(angle) * half;
  return { start: { x: 0.5 - x, y: 0.5 + y }, end: { x: 0.5 + x, y: 0.5 - y } };
}

export const Gradient = ({ angle = 180, ...props }: GradientProps) => <LinearGradient {...ends(angle)} {...props} />;
