import { useState, type ReactElement, type ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ScrollView } from 'react-native';

import { Blur } from '../../platform/blur';
import { KeyboardScrollView } from '../../platform/keyboard';
import { deviceInfo } from '../../services/deviceInfo';
import { NeutralColor } from '../core/colors';
import { sectionAt } from './sectionAt';

/** The navigation bar above the selectors scrolls away. */
const BAR = 56;

interface Props {
  navigationBar: ReactNode;
  /** Above the selectors; stays at the top with them. */
  additionalStickyElement?: ReactNode;
  contents: readonly {
    selectorComponent: { normal: ReactElement; selected: ReactElement };
    bodyComponent: ReactNode;
  }[];
  bottomBtnComponent?: ReactNode;
}

/** A long form in sections. A row of selectors stays at the top: it shows which section is read, and leads to each. */
export function CreateForm({ navigationBar, additionalStickyElement, contents, bottomBtnComponent }: Props) {
  const [page, setPage] = useState<ScrollView | null>(null);
  const [offset, setOffset] = useState(0);
  const [tops, setTops] = useState<Record<number, number>>({});
  /** Which was asked for last: a tall page may not scroll so far, and it is read all the same. */
  const [opened, setOpened] = useState<number>();
  const read = sectionAt(
    offset,
    contents.map((_, index) => tops[index] ?? NaN),
  );
  const current = opened ?? read;
  const open = (index: number) => {
    setOpened(index);
    page?.scrollTo({ y: (tops[index] ?? -BAR) + BAR });
  };
  return (
    <View style={styles.fill}>
      <View style={{ height: deviceInfo.safeAreaTopSpace, backgroundColor: NeutralColor['neutral-100'] }} />
      <KeyboardScrollView
        ref={setPage}
        style={styles.fill}
        contentContainerStyle={styles.content}
        keyboardShouldPersistTaps="handled"
        stickyHeaderIndices={[1]}
        scrollEventThrottle={1000}
        onScrollBeginDrag={() => setOpened(undefined)}
        onScroll={({ nativeEvent }) => setOffset(nativeEvent.contentOffset.y)}
      >
        <View>{navigationBar}</View>
        <View>
          {additionalStickyElement}
          <Blur>
            <View role="tablist" style={styles.selectors}>
              {contents.map(({ selectorComponent }, index) => (
                <Pressable
                  key={index}
                  accessibilityRole="tab"
                  aria-selected={index === current}
                  onPress={() => open(index)}
                  style={styles.selector}
                >
                  {index === current ? selectorComponent.selected : selectorComponent.normal}
                </Pressable>
              ))}
            </View>
          </Blur>
        </View>
        <View style={styles.body}>
          {contents.map(({ bodyComponent }, index) => (
            <View
              key={index}
              onLayout={({ nativeEvent: { layout } }) => setTops((known) => ({ ...known, [index]: layout.y }))}
            >
              {bodyComponent}
            </View>
          ))}
        </View>
      </KeyboardScrollView>
      {bottomBtnComponent}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 200 },
  selectors: { flexDirection: 'row', height: 56 },
  selector: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  body: { paddingHorizontal: 16 },
});
