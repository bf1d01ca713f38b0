import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Icon, LabelL, NeutralColor } from '../../../../components/QuorvelDesign';
import { DraggableList } from '../../../../platform/draggableList';
import { nameOfTag } from '../../../../services/text/names';
import type { CategoryResponseDto } from '../../../../wire/records/categories';

interface Props {
  tags: readonly CategoryResponseDto[];
  onMove: (tag: CategoryResponseDto, index: number) => void;
}

/** All rows of this list are drawn, so it begins with some of them. */
const STEP = 40;

const renderTag = (tag: CategoryResponseDto) => (
  <View style={styles.row}>
    <Icon name="crosshatch" size={18} />
    <LabelL numberOfLines={1} fillWidth margin={{ left: 8, right: 8 }}>
      {nameOfTag(tag)}
    </LabelL>
    <Icon name="threeDash" size={18} />
  </View>
);

/** The tags, to be put into another order by dragging. */
export function TagOrder({ tags, onMove }: Props) {
  const [shown, setShown] = useState(STEP);
  return (
    <DraggableList
      data={tags.slice(0, shown)}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderTag}
      canDrag
      onDrop={(order, from, to) => {
        const tag = order[to];
        if (tag && from !== to) onMove(tag, to);
      }}
      onEndReached={() => setShown(shown + STEP)}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 52,
    paddingHorizontal: 12,
    backgroundColor: NeutralColor['neutral-100'],
  },
});
