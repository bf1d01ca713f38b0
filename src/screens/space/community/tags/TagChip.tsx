import { View } from 'react-native';

import { RemoveButton } from '../../../../components/core/RemoveButton';
import { Icon, LabelM } from '../../../../components/QuorvelDesign';
import { card } from '../../../../components/shared/posts/cardLook';

/** A tag of a post that is being written, to be taken out again. */
export const TagChip = ({ name, onRemove }: { name: string; onRemove: () => void }) => (
  <View style={card.chip}>
    <Icon name="crosshatch" size={18} />
    <LabelM numberOfLines={1} shrinkWidth margin={{ left: 4, right: 4 }}>
      {name}
    </LabelM>
    <RemoveButton name={name} onPress={onRemove}>
      <Icon name="xInCircle" size={18} color="neutral-40" />
    </RemoveButton>
  </View>
);
