import { useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, LabelL, NeutralColor, NewTouchableScale } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import type { SectionDto } from '../../../../wire/records/sections';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import { SectionContents } from './SectionContents';

interface Props {
  section: SectionDto;
  space: SpaceSummaryDto;
  isHighlighted: boolean;
  /** The row is there to be dragged: nothing of it unfolds. */
  isDraggable: boolean;
  onPress: () => void;
  /** Missing for those who may only look. */
  onPressMenu?: () => void;
  /** Takes the place of the title while that is written anew. */
  field?: ReactNode;
}

/** A section, and under it its contents once it is unfolded. */
export function SectionRow({ section, space, isHighlighted, isDraggable, onPress, onPressMenu, field }: Props) {
  const [isUnfolded, setUnfolded] = useState(false);
  const isOpen = isUnfolded && !isDraggable;
  const ground = NeutralColor[isHighlighted ? 'neutral-90' : 'neutral-100'];
  return (
    <View>
      <View style={[styles.row, { backgroundColor: ground }]}>
        <NewTouchableScale
          onPress={() => setUnfolded(!isOpen)}
          disable={isDraggable}
          normalColor={ground}
          accessibilityLabel={t(isOpen ? 'name_fold' : 'name_unfold', { name: section.title })}
          containerStyle={styles.icon}
        >
          <Icon name={isOpen ? 'arrowDown' : 'arrowRight'} />
        </NewTouchableScale>
        {field ?? (
          // Not one that flashes first: who closes the screen at once would leave with the choice before.
          <Pressable
            accessibilityRole="button"
            accessibilityState={{ selected: isHighlighted }}
            onPress={onPress}
            style={styles.title}
          >
            <LabelL numberOfLines={1}>{section.title}</LabelL>
          </Pressable>
        )}
        {isDraggable && (
          <View style={styles.icon}>
            <Icon name="threeDash" size={18} />
          </View>
        )}
        {onPressMenu && !isDraggable && !field && (
          <NewTouchableScale
            onPress={onPressMenu}
            normalColor={ground}
            accessibilityLabel={`${t('name_more')}, ${section.title}`}
            containerStyle={styles.icon}
          >
            <Icon name="threeDot" size={18} />
          </NewTouchableScale>
        )}
      </View>
      {isOpen && <SectionContents contents={section.contents} space={space} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48, marginHorizontal: 8, borderRadius: 12 },
  icon: { alignItems: 'center', justifyContent: 'center', width: 40, height: 40 },
  title: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
});
