import { StyleSheet, Text, View } from 'react-native';

import { colorStyles, textStyles } from './styles';

interface Props {
  text: string;
  textColor?: string;
}

export function TitleBar({ text, textColor = colorStyles.black_131417 }: Props) {
  return (
    <View style={styles.title}>
      <Text accessibilityRole="header" style={[textStyles.b_24, { color: textColor }]}>
        {text}
      </Text>
    </View>
  );
}

/** The title of a section. */
export function SubTitleBar({ text, textColor = colorStyles.black_131417, marginTop }: Props & { marginTop?: number }) {
  return (
    <View style={[styles.subTitle, { marginTop }]}>
      <Text accessibilityRole="header" style={[textStyles.b_20, { color: textColor }]}>
        {text}
      </Text>
    </View>
  );
}

/** A band between the sections of a page. */
export const TitleBreak = ({ text }: Pick<Props, 'text'>) => (
  <View style={styles.break}>
    <Text accessibilityRole="header" style={textStyles.b_14}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  title: { minHeight: 56, paddingHorizontal: 16, justifyContent: 'center' },
  break: { paddingHorizontal: 16, paddingVertical: 8, backgroundColor: colorStyles.gray_F8F8F8 },
  subTitle: { minHeight: 64, paddingHorizontal: 24, justifyContent: 'center' },
});
