import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionSheet, icon, menuRow, TextInputA, TransparentBar } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { StateAtoms, store, useAtomValue } from '../../../../state';
import { PolicyValue } from '../../../../wire/limits';
import type { PostFilter } from '../../../../wire/posts';
import { RemovableChip } from '../RemovableChip';
import { keywordAtom } from './keyword';
import { filterSections, postFilters } from './postFilters';

const choose = (filter: PostFilter) => store.set(StateAtoms.SpacesAtom.selectedPostFilter, filter);

const openSheet = () =>
  RootViewManager.showRootView(
    <ActionSheet
      actionList={filterSections.map((filters, index) => ({
        title: index === 0 ? { value: t('actionSheet_title_filter') } : undefined,
        data: filters.map((filter) =>
          menuRow(postFilters[filter].text, postFilters[filter].icon, () => choose(filter)),
        ),
      }))}
    />,
  );

/** Narrows the posts by their kind and by what is typed. */
export function PostFilterBar() {
  const filter = useAtomValue(StateAtoms.SpacesAtom.selectedPostFilter);
  const [isSearching, setSearching] = useState(false);
  // The keyword goes when the tab is left, and its field with it.
  useFocusEffect(useCallback(() => () => setSearching(false), []));
  const { text, colors } = postFilters[filter];
  const search = {
    src: icon('magnifier'),
    accessibilityLabel: t('name_search'),
    onPress: () => setSearching(true),
  };
  const narrow = { src: icon('filter'), accessibilityLabel: t('actionSheet_title_filter'), onPress: openSheet };
  return (
    <View>
      <TransparentBar
        title={filter === 'all' ? t('transparentBar_title_all_posts') : ''}
        actionGroup={isSearching ? [narrow] : [search, narrow]}
      />
      <View style={styles.narrowing}>
        {filter !== 'all' && <RemovableChip name={t(text)} colors={colors} onRemove={() => choose('all')} />}
        {isSearching && <SearchField onClose={() => setSearching(false)} />}
      </View>
    </View>
  );
}

/** So long after the last letter the posts are asked for. */
const PAUSE = 200;

/** Keeps what is typed to itself until there is a pause, so that typing draws nothing else. */
function SearchField({ onClose }: { onClose: () => void }) {
  const text = useRef('');
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(pause.current), []);
  const search = (next: string) => {
    // Keyboards put a blank behind the words that they suggest, and no post need have one there.
    text.current = next.trim();
    clearTimeout(pause.current);
    pause.current = setTimeout(() => store.set(keywordAtom, text.current), PAUSE);
  };
  const leave = () => {
    if (text.current) return;
    // The last word may still stand: its letters went within the pause.
    store.set(keywordAtom, null);
    onClose();
  };
  return (
    <View style={styles.field}>
      <TextInputA
        size="small"
        autoFocus
        accessibilityLabel={t('name_search')}
        placeholder={t('text_input_text_keyword')}
        maxLength={PolicyValue.COMMON_SEARCH_MAX_LENGTH}
        returnKeyType="search"
        onChangeText={search}
        onBlur={leave}
        style={styles.text}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Lies over the bar, beside the icon that stays. */
  narrowing: {
    position: 'absolute',
    left: 16,
    right: 60,
    flexDirection: 'row',
    alignItems: 'center',
    height: 48,
    gap: 4,
    pointerEvents: 'box-none',
  },
  field: { flexShrink: 1, width: 172, marginLeft: 'auto' },
  text: { fontSize: 12 },
});
