import { View } from 'react-native';

import { RemoveButton } from '../../../components/core/RemoveButton';
import { Icon, LabelM, type IconName } from '../../../components/QuorvelDesign';
import { card } from '../../../components/shared/posts/cardLook';

interface Props {
  name: string;
  icon?: IconName;
  /** In place of the usual grey. */
  colors?: readonly [ground: string, ink: `#${string}`];
  onRemove: () => void;
}

/** A tag or a filter that was chosen, with the way out of it. */
export const RemovableChip = ({ name, icon, colors, onRemove }: Props) => (
  <View style={[card.chip, colors && { flexShrink: 0, backgroundColor: colors[0] }]}>
    {icon && <Icon name={icon} size={18} />}
    <LabelM numberOfLines={1} shrinkWidth color={colors?.[1]} margin={{ left: icon ? 4 : 0, right: 4 }}>
      {name}
    </LabelM>
    <RemoveButton name={name} onPress={onRemove}>
      <Icon name="xInCircle" size={18} color={colors?.[1] ?? 'neutral-40'} />
    </RemoveButton>
  </View>
);
