import { ScrollView, StyleSheet, View } from 'react-native';

import { useReady } from '../../../../components/core/useReady';
import { icon, NeutralColor, TransparentBar } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { nameOfTag } from '../../../../services/text/names';
import { StateAtoms, store } from '../../../../state';
import { RemovableChip } from '../RemovableChip';
import { useChosenTags } from '../tags/tags';

const remove = (id: number) =>
  store.set(StateAtoms.SpacesAtom.selectedTagFilter, (chosen) => chosen.filter((other) => other !== id));

/** The tags by which the posts are narrowed, and the way to choose others. */
export function TagFilterBar() {
  const tags = useChosenTags();
  const open = () => navigate('SpaceTagFilterScreen', tags);
  // The title comes under the finger that has taken out the last tag.
  const isReady = useReady(tags.length);
  return (
    <View>
      <TransparentBar
        title={tags.length > 0 ? '' : t('transparentBar_title_all_tags')}
        onPressTitle={tags.length === 0 && isReady ? open : undefined}
        actionGroup={[
          {
            src: icon('arrowDownInSquircle'),
            accessibilityLabel: t('transparentBar_title_all_tags'),
            onPress: open,
          },
        ]}
      />
      {tags.length > 0 && (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          style={styles.tags}
          contentContainerStyle={styles.row}
        >
          {tags.map((tag) => (
            <RemovableChip
              key={tag.id}
              icon="crosshatch"
              name={nameOfTag(tag)}
              colors={[NeutralColor['neutral-80'], NeutralColor['neutral-10']]}
              onRemove={() => remove(tag.id)}
            />
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tags: { position: 'absolute', top: 8, left: 16, right: 72 },
  row: { gap: 8 },
});
