import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { choiceAccess } from '../../../../components/core/choice';
import {
  CaptionText1,
  CImage,
  ContainerColors,
  IconButton,
  Light,
  SearchBar,
  SubtitleText1,
  SubtitleText2,
  TouchableScale,
} from '../../../../components/LightDesign';
import { CompletionTabs, type Completion } from '../../../../components/shared/lists/CompletionTabs';
import { t, type TextKey } from '../../../../i18n';
import { picture } from '../../../../pictures';
import type { Column, MemberTable } from './useMemberTable';

const columns = { name: 'Word_Name', score: 'Word_Score' } as const satisfies Record<Column, TextKey>;

interface Props {
  table: MemberTable;
  /** Runs when somebody begins to search. */
  onSearch: () => void;
}

/** What the member table shows: whom, how sorted, and found by which name. */
export function TableHead({ table, onSearch }: Props) {
  const [isSearching, setSearching] = useState(false);
  const { view, show, countOf } = table;
  const showTab = (tab: Completion) => show({ tab, page: 1, search: '', isDescending: false });
  const search = (text: string) => {
    show({ tab: 'all', page: 1, search: text });
    setSearching(text !== '');
  };
  const beginSearch = () => {
    setSearching(true);
    onSearch();
  };
  const cancel = () => {
    setSearching(false);
    showTab('all');
  };
  return (
    <View style={styles.ground}>
      {isSearching ? (
        <SearchBar
          attribute={{ containerStyle: styles.row }}
          delegate={{ onPressReturn: search, onPressCancel: cancel }}
        />
      ) : (
        <>
          <TitleRow table={table} onSearch={beginSearch} />
          <CompletionTabs shown={view.tab} countOf={countOf} onShow={showTab} />
        </>
      )}
      <View style={styles.columns}>
        <ColumnTitle of="name" table={table} />
        <ColumnTitle of="score" table={table} />
      </View>
    </View>
  );
}

const TitleRow = ({ table: { view, show }, onSearch }: { table: MemberTable; onSearch: () => void }) => (
  <View style={styles.row}>
    <SubtitleText1 color="primary" bold="semi-bold" fillWidth>
      {t('Word_Participant_Statistics')}
    </SubtitleText1>
    <TouchableScale
      {...choiceAccess({ kind: 'checkbox', isOn: view.hasAllMembers })}
      onPress={() => show({ hasAllMembers: !view.hasAllMembers })}
      containerStyle={styles.choice}
    >
      <CImage src={picture(view.hasAllMembers ? 'IC_SELECTORS_CHECKER_ACTIVE' : 'IC_SELECTORS_CHECKER_INACTIVE')} />
      <SubtitleText2 color="primary">{t('Word_All_Member')}</SubtitleText2>
    </TouchableScale>
    <View style={styles.divider} />
    <IconButton
      src={picture('IC_CONTENTS_SEARCH')}
      hitSlop={8}
      accessibilityLabel={t('name_search')}
      onPress={onSearch}
    />
  </View>
);

/** A column that was not sorted by begins with its greatest. */
function ColumnTitle({ of, table: { view, show } }: { of: Column; table: MemberTable }) {
  const isSorted = view.sort === of;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => show({ sort: of, isDescending: !isSorted || !view.isDescending, language: 'ko' })}
      style={styles[of]}
    >
      <CaptionText1 color="secondary" bold="semi-bold">
        {t(columns[of])}
      </CaptionText1>
      {isSorted && (
        <CImage src={picture(view.isDescending ? 'IC_NAVIGATION_DOWN_GREY' : 'IC_NAVIGATION_UP')} size="small" />
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: ContainerColors.white },
  row: { flexDirection: 'row', alignItems: 'center', height: 56, paddingLeft: 16, paddingRight: 8 },
  choice: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 40 },
  divider: { width: 1, height: 20, marginHorizontal: 8, backgroundColor: Light[100] },
  columns: {
    flexDirection: 'row',
    height: 42,
    marginHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: Light[100],
  },
  name: { flex: 4, flexDirection: 'row', alignItems: 'center', paddingLeft: 24 },
  score: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
