import { View } from 'react-native';

import { NeutralColor } from '../core/colors';
import { extractMargin, type Sides } from '../core/sides';

const inset = { left: 16, right: 16 };

export function Divider({ color = NeutralColor['neutral-90'], margin = inset }: { color?: string; margin?: Sides }) {
  return <View style={[{ height: 1, backgroundColor: color }, extractMargin(margin)]} />;
}
