import { StyleSheet, View } from 'react-native';

import { Bar, type IconName } from '../../../components/QuorvelDesign';
import { MenuItem } from '../../../components/shared/lists/MenuItem';
import { t, type TextKey } from '../../../i18n';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { ask } from '../../../services/overlays/ask';

const explainPremium = () =>
  void ask({
    title: 'dialog_title_only_web_manage_org',
    text: 'dialog_content_only_web_manage_org',
    action: 'Word_Confirm',
  });

const rows: [name: IconName, text: TextKey, onPress: () => void][] = [
  ['squircleInPlus', 'menu_title_create_premium_org', explainPremium],
  ['rowsWithPlus', 'menu_title_create_space', () => navigate('CreateSpaceSelectTypeScreen')],
  ['enter', 'menu_title_join_space', () => navigate('CreateSpaceTypeCodeScreen')],
];

/** New organisations and spaces. */
export const ManageMenu = () => (
  <>
    <Bar size="small" title={{ value: t('menu_header_title_org_manage'), color: 'neutral-40' }} actionGroup={[]} />
    <View style={styles.rows}>
      {rows.map(([name, text, onPress]) => (
        <MenuItem key={text} name={name} title={t(text)} onPress={onPress} />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16, paddingBottom: 8 } });
