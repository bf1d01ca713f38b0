import { StyleSheet, View } from 'react-native';

import { CaptionText1, Light, SubtitleText2, TextColors } from '../../../../components/LightDesign';
import { Tabs } from '../../../../components/shared/lists/Tabs';
import { t, type TextKey } from '../../../../i18n';
import type { MemberTab } from './memberLists';

const titles = {
  admin: 'Word_Admin',
  participant: 'Word_Participant',
  pending: 'Word_Pending',
} as const satisfies Record<MemberTab, TextKey>;

interface Props {
  tabs: readonly MemberTab[];
  selected: MemberTab;
  onSelect: (tab: MemberTab) => void;
  /** How many there are in the selected tab; missing while nobody knows. */
  count?: number;
}

/** Tells administrators, participants and invited people apart, and heads the columns of their list. */
export const MemberTabs = ({ tabs, selected, onSelect, count }: Props) => (
  <>
    <Tabs tabs={tabs} shown={selected} onShow={onSelect} look={styles}>
      {(tab, isShown) => (
        <SubtitleText2 color={isShown ? 'primary' : 'secondary'} bold="semi-bold">
          {t(titles[tab])}
        </SubtitleText2>
      )}
    </Tabs>
    <View style={styles.columns}>
      <CaptionText1 color="secondary">{`${t('Word_Name')}${count === undefined ? '' : ` (${count})`}`}</CaptionText1>
      <CaptionText1 color="secondary">{t('Word_Permission')}</CaptionText1>
    </View>
  </>
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', height: 48, paddingHorizontal: 16 },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: Light[100],
  },
  shown: { borderBottomColor: TextColors.light.primary },
  columns: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 32,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Light[100],
  },
});
