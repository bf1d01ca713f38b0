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

const styles = StyleSheet.create({
  title: { height: 56, paddingHorizontal: 16, justifyContent: 'center' },
  subTitle: { height: 64, paddingHorizontal: 24, justifyContent: 'center' },
});
