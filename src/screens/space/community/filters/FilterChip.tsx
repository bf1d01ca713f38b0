import { StyleSheet, View } from 'react-native';

import { Icon, LabelM, NewTouchableScale, type IconName } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { takeOut } from '../../../../services/overlays/secondTap';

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
    <NewTouchableScale
      hitSlop={8}
      normalColor={ground}
      activeColor={ground}
      accessibilityLabel={t('name_remove', { name })}
      onPress={() => takeOut(onRemove)}
    >
      <Icon name="xInCircle" size={18} color={ink} />
    </NewTouchableScale>
  </View>
);

const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center', height: 32, paddingHorizontal: 10, borderRadius: 12 },
});
