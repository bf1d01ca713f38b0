import { Text } from 'react-native';

import type { FormulaProps } from './types';

export const Written = ({ tex, size, color }: FormulaProps) => (
  <Text style={{ fontFamily: 'Pretendard-Regular', fontSize: size, color }}>{tex}</Text>
);
