import { Children, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import PagerView from 'react-native-pager-view';

import type { VerticalPagerProps } from './types';

/** Pages one above the other, each as large as the pager. */
export function VerticalPager({ page, onPage, children }: VerticalPagerProps) {
  const pager = useRef<PagerView>(null);
  const shown = useRef(page);
  useEffect(() => {
    if (shown.current !== page) pager.current?.setPage(page);
  }, [page]);
  return (
    <PagerView
      ref={pager}
      orientation="vertical"
      initialPage={page}
      style={styles.pager}
      onPageSelected={({ nativeEvent: { position } }) => {
        shown.current = position;
        onPage(position);
      }}
    >
      {Children.map(children, (child) => (
        <View>{child}</View>
      ))}
    </PagerView>
  );
}

const styles = StyleSheet.create({ pager: { flex: 1 } });
