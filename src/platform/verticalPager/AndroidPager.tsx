import { Children, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import PagerView from 'react-native-pager-view';

import type { VerticalPagerProps } from './types';
import { useTurns } from './useTurns';

export function AndroidPager(props: VerticalPagerProps) {
  const pager = useRef<PagerView>(null);
  const { onTouch, onArrive } = useTurns(props, props.page, (page) => pager.current?.setPage(page));
  return (
    <PagerView
      ref={pager}
      orientation="vertical"
      initialPage={props.page}
      style={styles.pager}
      onPageScrollStateChanged={({ nativeEvent }) => {
        if (nativeEvent.pageScrollState === 'dragging') onTouch();
      }}
      onPageSelected={({ nativeEvent }) => onArrive(nativeEvent.position)}
    >
      {Children.map(props.children, (child) => (
        <View>{child}</View>
      ))}
    </PagerView>
  );
}

const styles = StyleSheet.create({ pager: { flex: 1 } });
