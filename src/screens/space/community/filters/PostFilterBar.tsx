import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ActionSheet, icon, menuRow, TextInputA, TransparentBar } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { StateAtoms, store, useAtomValue } from '../../../../state';
import { PolicyValue } from '../../../../wire/limits';
import type { PostFilter } from '../../../../wire/posts';
import { FilterChip } from './FilterChip';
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
      {filter !== 'all' && (
        <View style={styles.chip}>
          <FilterChip name={t(text)} colors={colors} onRemove={() => choose('all')} />
        </View>
      )}
      {isSearching && <SearchField onClose={() => setSearching(false)} />}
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
    text.current = next;
    clearTimeout(pause.current);
    pause.current = setTimeout(() => store.set(keywordAtom, next), PAUSE);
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
  chip: { position: 'absolute', top: 8, left: 16 },
  field: { position: 'absolute', top: -2, right: 60, width: '44%' },
  text: { fontSize: 12 },
});
