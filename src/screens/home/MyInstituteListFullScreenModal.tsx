import { StyleSheet } from 'react-native';

import { ApiModule } from '../../api';
import { Bar, Divider, icon, Page } from '../../components/QuorvelDesign';
import { t } from '../../i18n';
import { List, Refresh } from '../../platform/list';
import { useSource } from '../../services/loading/useSource';
import { goBack, navigate } from '../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../state';
import { showAccountSheet } from './account/showAccountSheet';
import { InstituteRow } from './institutes/InstituteRow';
import { ManageMenu } from './institutes/ManageMenu';
import { OtherInvitations } from './institutes/OtherInvitations';

const { InstitutesAtom, UserAtom } = StateAtoms;

const openAccountSheet = () =>
  showAccountSheet(() => {
    goBack();
    // This sheet has gone by then.
    setTimeout(() => navigate('MySettingsScreen'), 200);
  });

/** From one organisation into another, and into those that have sent an invitation. */
export function MyInstituteListFullScreenModal() {
  const { data = [], pull } = useSource({
    // What the home tab has loaded stands; only a pull asks again.
    of: null,
    load: async () => (await ApiModule.Institute.GET_institutes_summary()).data,
    into: InstitutesAtom.state,
  });
  const chosen = useAtomValue(InstitutesAtom.selectedInstituteAtom)?.selectedInstitute.id;
  const email = useAtomValue(UserAtom.state)?.email ?? '';
  return (
    <Page>
      <Bar size="large" hasDivider title={t('word_my_org')} />
      <Bar
        size="small"
        title={{ value: email, color: 'neutral-40' }}
        actionGroup={[
          {
            src: icon('threeDot'),
            accessibilityLabel: t('menu_header_title_manage_account'),
            onPress: openAccountSheet,
          },
        ]}
      />
      <List
        data={data}
        keyExtractor={(_, index) => `my-institute-list-${index}`}
        renderItem={({ item }) => <InstituteRow institute={item} isChosen={item.id === chosen} />}
        recycleItems
        estimatedItemSize={72}
        refreshControl={<Refresh {...pull} />}
        ListHeaderComponent={<OtherInvitations />}
        contentContainerStyle={styles.list}
      />
      <Divider />
      <ManageMenu />
    </Page>
  );
}

const styles = StyleSheet.create({ list: { paddingHorizontal: 4, paddingBottom: 8 } });
