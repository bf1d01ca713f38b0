import { StyleSheet, View } from 'react-native';

import { RemoveButton } from '../../../../components/core/RemoveButton';
import { Icon, LabelM, type IconName } from '../../../../components/QuorvelDesign';

interface Props {
  name: string;
  icon?: IconName;
  colors: readonly [ground: string, ink: `#${string}`];
  onRemove: () => void;
}

/** What narrows the list of posts, with the way out of it. */
export const FilterChip = ({ name, icon, colors: [ground, ink], onRemove }: Props) => (
  <View style={[styles.chip, { backgroundColor: ground }]}>
    {icon && <Icon name={icon} size={18} />}
    <LabelM color={ink} margin={{ left: icon ? 4 : 0, right: 4 }}>
      {name}
    </LabelM>
    <RemoveButton name={name} onPress={onRemove}>
      <Icon name="xInCircle" size={18} color={ink} />
    </RemoveButton>
  </View>
);

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', height: 32, paddingHorizontal: 10, borderRadius: 12 },
});
