import { StyleSheet, View } from 'react-native';

import { Bar, Menu, menuRow, type IconName } from '../../../components/QuorvelDesign';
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
        <Menu key={text} {...menuRow(text, name, onPress)} size="small" state="enabled" />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({ rows: { paddingHorizontal: 16, paddingBottom: 8 } });
