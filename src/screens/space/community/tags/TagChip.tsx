import { StyleSheet, View } from 'react-native';

import { Icon, LabelM, NeutralColor, NewTouchableScale } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { takeOut } from '../../../../services/overlays/secondTap';

/** A tag of a post that is being written, to be taken out again. */
export const TagChip = ({ name, onRemove }: { name: string; onRemove: () => void }) => (
  <View style={tagChip.box}>
    <Icon name="crosshatch" size={18} />
    <LabelM numberOfLines={1} shrinkWidth margin={{ left: 4, right: 4 }}>
      {name}
    </LabelM>
    <RemoveMark name={t('name_remove', { name })} onPress={() => takeOut(onRemove)} />
  </View>
);

export const RemoveMark = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <NewTouchableScale
    hitSlop={8}
    normalColor={NeutralColor['neutral-90']}
    activeColor={NeutralColor['neutral-80']}
    accessibilityLabel={name}
    onPress={onPress}
  >
    <Icon name="xInCircle" size={18} color="neutral-40" />
  </NewTouchableScale>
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
