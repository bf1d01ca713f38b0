import { useCallback, useImperativeHandle, useRef } from 'react';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';

import type { DraggableListProps } from './types';

const HOLD_MS = 100;
/** Where on the screen a raised field comes to stand. */
const RAISED = 150;

export function DraggableList<Item>({
  ref,
  data,
  keyExtractor,
  renderItem,
  canDrag,
  onDrop,
  onEndReached,
  onScroll,
  refreshControl,
  footer,
  style,
}: DraggableListProps<Item>) {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const size = useRef({ shown: 0, whole: 0, offset: 0 });
  useImperativeHandle(
    ref,
    () => ({
      scrollToEnd: () => scroller.current?.scrollToEnd(),
      raise: (field) =>
        field.measureInWindow((_, top) => scroller.current?.scrollTo({ y: size.current.offset + top - RAISED })),
    }),
    [scroller],
  );

  const lengthToldOf = useRef(0);
  const changeSize = (change: Partial<typeof size.current>) => {
    const { shown, whole, offset } = Object.assign(size.current, change);
    if (!shown || whole - offset - shown > shown || lengthToldOf.current === data.length) return;
    lengthToldOf.current = data.length;
    onEndReached?.();
  };

  const renderRow = useCallback(({ item }: { item: Item }) => renderItem(item), [renderItem]);
  return (
    <Animated.ScrollView
      ref={scroller}
      style={style}
      refreshControl={refreshControl}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={100}
      onLayout={({ nativeEvent: { layout } }) => changeSize({ shown: layout.height })}
      onContentSizeChange={(_, whole) => changeSize({ whole })}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        changeSize({ offset: contentOffset.y });
        onScroll?.(contentOffset.y);
      }}
    >
      <Sortable.Grid
        data={[...data]}
        columns={1}
        keyExtractor={keyExtractor}
        renderItem={renderRow}
        sortEnabled={canDrag}
        dragActivationDelay={HOLD_MS}
        scrollableRef={scroller}
        overDrag="vertical"
        activeItemScale={1.02}
        inactiveItemOpacity={1}
        // A row that unfolds would show its end below the others until they have slid out of its way.
        itemsLayoutTransitionMode="reorder"
        onDragEnd={({ data: order, fromIndex, toIndex }) => onDrop(order, fromIndex, toIndex)}
      />
      {footer}
    </Animated.ScrollView>
  );
}
