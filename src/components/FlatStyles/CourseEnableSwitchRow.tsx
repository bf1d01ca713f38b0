import { StyleSheet, Text, View } from 'react-native';

import { Switch } from '../core/Switch';
import { colorStyles, textStyles } from './styles';

interface SwitchProps {
  value: boolean;
  disabled?: boolean;
  onValueChange: (value: boolean) => void;
  accessibilityLabel?: string;
}

/** Shows the value that it is given. */
export function QuorvelSwitch({ value, onValueChange, ...props }: SwitchProps) {
  return (
    <Switch
      {...props}
      isOn={value}
      onPress={() => onValueChange(!value)}
      width={39}
      height={22}
      knob={18}
      gap={2}
      trackColor={value ? colorStyles.blue_2F80ED : colorStyles.gray_C7C7C7}
      knobColor={colorStyles.white}
    />
  );
}

interface RowProps extends SwitchProps {
  title: string;
  description: string;
}

/** Something of a space that can be switched off. */
export const CourseEnableSwitchRow = ({ title, description, ...props }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text style={textStyles.r_18}>{title}</Text>
      <Text style={textStyles.r_12}>{description}</Text>
    </View>
    <QuorvelSwitch {...props} accessibilityLabel={title} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 19 },
  texts: { flex: 1 },
});
