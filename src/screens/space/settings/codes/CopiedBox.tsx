import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { colorStyles, textStyles } from '../../../../components/FlatStyles';

interface Props {
  label: string;
  /** In front of the box, such as the address that a code completes. */
  prefix?: string;
  text: string;
  onCopy: () => void;
}

/** A text to hand on: a press copies it, however short. */
export const CopiedBox = ({ label, prefix, text, onCopy }: Props) => (
  <View style={styles.block}>
    <Text style={textStyles.r_16}>{label}</Text>
    <View style={styles.line}>
      {prefix && <Text style={[textStyles.b_14, styles.prefix]}>{prefix}</Text>}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${label}, ${text}`}
        onPress={onCopy}
        onLongPress={onCopy}
        style={styles.box}
      >
        <Text style={textStyles.b_16}>{text}</Text>
      </TouchableOpacity>
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 10, marginTop: 25 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  prefix: { flexShrink: 1, color: colorStyles.gray_9B9B9B },
  box: { flexGrow: 1, padding: 12, borderRadius: 5, backgroundColor: colorStyles.gray_F0F0F0 },
});
