import { StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { TextInputD } from '../../LightDesign';
import { BodyM, Icon, NeutralColor, NewTouchableScale } from '../../QuorvelDesign';

const limits = ['10', '20', '30', '40', '50'];

interface Props {
  page: number;
  pages: number;
  /** How the number of pages is told, where the usual words say too much. */
  total?: string;
  limit: number;
  onChange: (place: { page: number; limit: number }) => void;
}

/** How many rows a page has, and which page shows. */
export function PageChoice({ page, pages, total, limit, onChange }: Props) {
  const turn = (to: number) => to !== page && onChange({ page: to, limit });
  const arrow = (name: 'arrowLeft' | 'arrowRight', to: number) => {
    const isThere = to >= 1 && to <= pages;
    return (
      <NewTouchableScale
        disable={!isThere}
        accessibilityLabel={t(name === 'arrowLeft' ? 'name_previous' : 'name_next')}
        onPress={() => turn(to)}
        containerStyle={styles.arrow}
      >
        <Icon name={name} color={isThere ? 'neutral-10' : 'neutral-60'} />
      </NewTouchableScale>
    );
  };
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        <View style={styles.field}>
          <TextInputD
            pickerData={limits}
            defaultItem={limit}
            accessibilityLabel={t('E030_031_text_items_per_page')}
            onPressDone={(item) => Number(item) !== limit && onChange({ page: 1, limit: Number(item) })}
          />
        </View>
        <BodyM color="neutral-40" shrinkWidth>
          {t('E030_031_text_items_per_page')}
        </BodyM>
      </View>
      <View style={styles.side}>
        <View style={styles.field}>
          <TextInputD
            pickerData={Array.from({ length: Math.max(pages, 1) }, (_, index) => String(index + 1))}
            defaultItem={page}
            accessibilityLabel={t('name_page')}
            onPressDone={(item) => turn(Number(item))}
          />
        </View>
        <BodyM color="neutral-40" shrinkWidth>
          {total ?? t('E030_031_text_total_page_count', { totalPageCount: pages })}
        </BodyM>
        {arrow('arrowLeft', page - 1)}
        {arrow('arrowRight', page + 1)}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 4,
    height: 49,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: NeutralColor['neutral-90'],
  },
  /** On a small phone many pages take two lines. */
  side: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 2 },
  field: { width: 48 },
  /** Can be touched a little beside it. */
  arrow: { padding: 4, marginHorizontal: -4, backgroundColor: 'transparent' },
});
