import { StyleSheet, View } from 'react-native';

import {
  ActionSheet,
  Icon,
  LabelL,
  LabelM,
  menuRow,
  NeutralColor,
  NewTouchableScale,
} from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { choiceOf, filtersFor, noFilter, type Filter } from './filters';

interface Props {
  filter: Filter;
  choose: (filter: Filter) => void;
  isAdmin: boolean;
}

/** Says what the list shows, and leads to less or more of it. */
export function FilterRow({ filter, choose, isAdmin }: Props) {
  const applied = choiceOf(filter);
  const showFilters = () =>
    RootViewManager.showRootView(
      <ActionSheet
        actionList={filtersFor(isAdmin).map(({ title, choices }) => ({
          title: { value: t(title) },
          data: choices.map((choice) => ({
            ...menuRow(choice.name, choice.icon, () => choose(choice.filter)),
            state: choice === applied ? 'selected' : 'enabled',
          })),
        }))}
      />,
    );
  const ink = applied?.color ? 'neutral-100' : 'neutral-10';
  return (
    <View style={styles.row}>
      {applied ? (
        <NewTouchableScale
          onPress={() => choose(noFilter)}
          normalColor={applied.color ?? NeutralColor['neutral-70']}
          accessibilityLabel={t('name_remove', { name: t(applied.name) })}
          hitSlop={6}
          containerStyle={styles.chip}
        >
          <LabelM color={ink}>{t(applied.name)}</LabelM>
          <Icon name="xInCircle" size={18} color={applied.color ? 'neutral-100' : 'neutral-40'} />
        </NewTouchableScale>
      ) : (
        <LabelL>{t('label_text_all_contents')}</LabelL>
      )}
      <NewTouchableScale
        onPress={showFilters}
        normalColor={NeutralColor['neutral-90']}
        activeColor={NeutralColor['neutral-70']}
        accessibilityLabel={t('actionSheet_title_filter')}
        containerStyle={styles.button}
      >
        <Icon name="filter" solid={applied !== undefined} />
      </NewTouchableScale>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 48, paddingLeft: 16 },
  chip: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 32, paddingLeft: 12, paddingRight: 8 },
  button: { padding: 8, marginRight: 16 },
});
