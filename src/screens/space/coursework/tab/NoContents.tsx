import { StyleSheet, View } from 'react-native';

import { Blank, Skeleton } from '../../../../components/QuorvelDesign';
import { Missing } from '../../../../components/shared/loading/LoadedList';
import { t, type TextKey } from '../../../../i18n';
import { noFilter, type Filter } from './filters';
import { openSections } from './SectionBar';

interface Props {
  list: Parameters<typeof Missing>[0]['of'];
  filter: Filter;
  isAdmin: boolean;
  hasSections: boolean;
}

/** Stands where no card is: they are on their way, can't be had, or there are none. */
export function NoContents({ list, filter, isAdmin, hasSections }: Props) {
  if (list.is === 'loading')
    return (
      <View style={styles.cards}>
        {[1, 2, 3].map((card) => (
          <Skeleton key={card} style={styles.card} />
        ))}
      </View>
    );
  if (list.is === 'failed') return <Missing of={list} />;

  let text: TextKey = 'blank_subTitle_1_coursework_content';
  if (filter !== noFilter) text = 'blank_subTitle_1_coursework_empty_search';
  else if (!isAdmin) text = 'blank_subTitle_1_coursework_participant';
  else if (!hasSections) text = 'blank_subTitle_1_coursework_section';
  return (
    <Blank
      subTitle_1={t(text)}
      buttons={
        isAdmin && !hasSections
          ? [
              {
                type: 'A',
                size: 'medium',
                isFullWidthBtn: true,
                text: t('blank_button_1_coursework_section'),
                onPress: openSections,
              },
            ]
          : []
      }
    />
  );
}

const styles = StyleSheet.create({
  cards: { flex: 1, gap: 16, paddingHorizontal: 16 },
  card: { height: 160, borderRadius: 16 },
});
