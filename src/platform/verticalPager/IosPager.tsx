import { Children, useRef } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet, View } from 'react-native';

import { useReadFromStart } from '../reader';
import type { VerticalPagerProps } from './types';
import { useTurns } from './useTurns';

/** Milliseconds in which another page comes. */
const TURN = 400;

/** On iPhones the pager of Android says nothing of pages that a finger brings. */
export function IosPager(props: VerticalPagerProps) {
  const scroller = useRef<ScrollView>(null);
  const height = useRef(0);
  const { onTouch, onArrive } = useTurns(props, props.page, (page) =>
    scroller.current?.scrollTo({ y: page * height.current }),
  );
  const rest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const page = nativeEvent.contentOffset.y / nativeEvent.layoutMeasurement.height;
    // A finger that lets go between two pages has brought none yet.
    if (Math.abs(page - Math.round(page)) < 0.01) onArrive(Math.round(page));
  };
  const pages = Children.toArray(props.children);
  const current = useReadFromStart(props.page, TURN);
  return (
    <ScrollView
      ref={scroller}
      pagingEnabled
      bounces={false}
      scrollsToTop={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ height: `${100 * pages.length}%` }}
      onLayout={({ nativeEvent }) => {
        height.current = nativeEvent.layout.height;
        scroller.current?.scrollTo({ y: props.page * height.current, animated: false });
      }}
      onScrollBeginDrag={onTouch}
      onScrollEndDrag={rest}
      onMomentumScrollEnd={rest}
    >
      {pages.map((page, index) => (
        // A screen reader would go on into the next page, past the buttons below.
        <View
          key={index}
          ref={index === props.page ? current : undefined}
          aria-hidden={index !== props.page}
          collapsable={false}
          style={styles.page}
        >
          {page}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
