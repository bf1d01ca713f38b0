import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, LabelL, NeutralColor, NewTouchableScale } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';

interface Props {
  name: string;
  isChosen: boolean;
  /** Adds it to the others, or takes it out. */
  onToggle: () => void;
  onChooseOnly: () => void;
  onMore?: () => void;
}

export function TagItem({ name, isChosen, onToggle, onChooseOnly, onMore }: Props) {
  const ground = NeutralColor[isChosen ? 'neutral-90' : 'neutral-100'];
  return (
    <View style={[styles.row, { backgroundColor: ground }]}>
      <Pressable
        accessibilityRole="checkbox"
        accessibilityLabel={name}
        aria-checked={isChosen}
        onPress={onToggle}
        style={styles.mark}
      >
        <Icon name={isChosen ? 'checkSquare' : 'crosshatch'} size={18} solid={isChosen} />
      </Pressable>
      <Pressable accessibilityRole="button" onPress={onChooseOnly} style={styles.name}>
        <LabelL numberOfLines={1}>{name}</LabelL>
      </Pressable>
      {onMore && (
        <NewTouchableScale
          normalColor={ground}
          accessibilityLabel={`${t('name_more')}, ${name}`}
          containerStyle={styles.more}
          onPress={onMore}
        >
          <Icon name="threeDot" size={18} />
        </NewTouchableScale>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 52, borderRadius: 12 },
  mark: { justifyContent: 'center', height: 52, paddingLeft: 12, paddingRight: 8 },
  name: { flex: 1, justifyContent: 'center', height: 52 },
  more: { padding: 12 },
});
