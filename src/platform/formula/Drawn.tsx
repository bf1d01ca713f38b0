import { Platform, View } from 'react-native';
import Svg, { Path, Text } from 'react-native-svg';

import type { FormulaProps } from './types';
import { typeset } from './typeset';
import { Written } from './Written';

export function Drawn({ tex, size = 16, color = 'black' }: FormulaProps) {
  const drawing = typeset(tex);
  if (!drawing) return <Written tex={tex} size={size} color={color} />;
  const { width, height, viewBox, shapes, letters } = drawing;
  return (
    <View
      role="img"
      aria-label={tex}
      // iPhones read out nothing else. Android does, and would take this out of the answer or the comment that it stands in.
      accessible={Platform.OS === 'ios'}
      // Without it Android would have no view here, and no name for the drawing.
      collapsable={false}
      style={{ width: width * size, maxWidth: '100%', aspectRatio: width / height }}
    >
      <Svg width="100%" height="100%" viewBox={viewBox}>
        {shapes.map(({ outline, colour = color, line }, index) => (
          <Path
            key={index}
            d={outline}
            fill={line ? 'none' : colour}
            stroke={line ? colour : 'none'}
            strokeWidth={line}
          />
        ))}
        {letters.map(({ text, x, y, size: fontSize }, index) => (
          <Text key={index} x={x} y={y} fontFamily="Pretendard-Regular" fontSize={fontSize} fill={color}>
            {text}
          </Text>
        ))}
      </Svg>
    </View>
  );
}
