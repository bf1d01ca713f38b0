import { StyleSheet, View } from 'react-native';

import { RemoveButton } from '../../../../components/core/RemoveButton';
import { Icon, LabelM, NeutralColor } from '../../../../components/QuorvelDesign';

/** A tag of a post that is being written, to be taken out again. */
export const TagChip = ({ name, onRemove }: { name: string; onRemove: () => void }) => (
  <View style={tagChip.box}>
    <Icon name="crosshatch" size={18} />
    <LabelM numberOfLines={1} shrinkWidth margin={{ left: 4, right: 4 }}>
      {name}
    </LabelM>
    <RemoveButton name={name} onPress={onRemove}>
      <Icon name="xInCircle" size={18} color="neutral-40" />
    </RemoveButton>
  </View>
);

export const tagChip = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    height: 32,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: NeutralColor['neutral-90'],
  },
  input: {
    minWidth: 96,
    height: 32,
    padding: 0,
    marginHorizontal: 4,
    color: NeutralColor['neutral-10'],
    fontFamily: 'Pretendard-Bold',
    fontSize: 12,
  },
});
