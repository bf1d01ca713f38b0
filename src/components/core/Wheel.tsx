import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

import { restingList, restingRow, restOnRows } from '../../platform/wheel';
import { Light, NeutralColor } from './colors';

const ROW = 40;
/** Rows above and below the selected one. */
const AROUND = 2;

interface Props {
  items: readonly string[];
  /** What is not among the items stands for the first of them. */
  selected?: string;
  /** Told of each item that the wheel is turned to. */
  onSelect: (item: string) => void;
  /** What screen readers call the wheel. */
  label?: string;
}

/** A column of texts that is turned to the wanted one; a tap on a row turns it there. */
export function Wheel({ items, selected, onSelect, label }: Props) {
  const index = Math.max(0, items.indexOf(selected ?? ''));
  const list = useRef<ScrollView>(null);
  /** Phones go to each new offset at once, also from under a finger. */
  const [firstOffset] = useState({ x: 0, y: index * ROW });
  /** Where it stands: it need not follow what the person has turned. In a browser every wheel begins at its top. */
  const turnedTo = useRef(0);
  /** Only a person means the rows that pass: the list also moves to one that was tapped, or that a screen reader reads next. */
  const isTurned = useRef(false);
  const begin = () => {
    isTurned.current = true;
  };
  /** Phones tell the first of these, and browsers the others. */
  const byHand = { onScrollBeginDrag: begin, onTouchMove: begin, onWheel: begin };
  const turn = (to: number, animated = true) => list.current?.scrollTo({ y: to * ROW, animated });
  const follow = useEffectEvent(() => {
    if (turnedTo.current === index) return;
    turnedTo.current = index;
    turn(index, false);
  });
  useEffect(() => follow(), [index, items.length]);
  const choose = (at: number) => {
    const item = items[at];
    if (at === turnedTo.current || item === undefined) return;
    turnedTo.current = at;
    onSelect(item);
  };

  return (
    <View style={styles.wheel} accessibilityRole="radiogroup" accessibilityLabel={label}>
      <View style={styles.mark} />
      <ScrollView
        ref={list}
        {...restOnRows(ROW)}
        style={restingList}
        contentContainerStyle={styles.rows}
        contentOffset={firstOffset}
        nestedScrollEnabled
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          if (isTurned.current)
            choose(Math.min(Math.max(0, Math.round(nativeEvent.contentOffset.y / ROW)), items.length - 1));
        }}
        {...byHand}
      >
        {items.map((item, at) => (
          <Pressable
            key={item}
            accessibilityRole="radio"
            aria-checked={at === index}
            onPress={() => {
              isTurned.current = false;
              choose(at);
              turn(at);
            }}
            style={[styles.row, restingRow]}
          >
            <Text
              // No row is higher than another.
              allowFontScaling={false}
              numberOfLines={2}
              style={[styles.item, at === index && styles.selected, item.length > 12 && styles.long]}
            >
              {item}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  wheel: { flex: 1, height: (2 * AROUND + 1) * ROW },
  mark: {
    position: 'absolute',
    top: AROUND * ROW,
    left: 8,
    right: 8,
    height: ROW,
    borderRadius: 10,
    backgroundColor: Light[50],
  },
  rows: { paddingVertical: AROUND * ROW },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  item: {
    fontFamily: 'Pretendard-Regular',
    fontSize: 18,
    textAlign: 'center',
    color: NeutralColor['neutral-50'],
  },
  selected: { fontSize: 20, color: NeutralColor['neutral-10'] },
  long: { fontSize: 15, lineHeight: 18 },
});
