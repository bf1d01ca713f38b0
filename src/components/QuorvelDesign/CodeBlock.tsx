import { StyleSheet, Text, View, type ViewStyle } from 'react-native';

import { withFewBreaks } from '../../services/text/withFewBreaks';
import { NeutralColor } from '../core/colors';

interface Props {
  codeString: string;
  margin?: Pick<ViewStyle, 'marginTop' | 'marginBottom' | 'marginLeft' | 'marginRight'>;
  style?: { backgroundColor?: string; textColor?: string };
}

/** The code of a text, as light letters on a dark box. */
export function CodeBlock({ codeString, margin, style }: Props) {
  return (
    <View
      style={[styles.box, style?.backgroundColor !== undefined && { backgroundColor: style.backgroundColor }, margin]}
    >
      <Text style={[styles.code, style?.textColor !== undefined && { color: style.textColor }]}>
        {withFewBreaks(codeString)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: 16, borderRadius: 5, backgroundColor: NeutralColor['neutral-10'] },
  code: { fontFamily: 'Pretendard-SemiBold', fontSize: 14, color: NeutralColor['neutral-100'] },
});
