import { StyleSheet, View } from 'react-native';

import { Icon } from '../../../components/QuorvelDesign';
import { MenuItem } from '../../../components/shared/lists/MenuItem';
import { currentLanguage, LanguageCode, t } from '../../../i18n';
import { settings } from '../../../platform/settings';
import { openPage } from '../../../services/arrivals/UniversalManager';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';

const contact = () => navigate('MyContactQuorvelScreen', { from: t('ask_quorvel') });

/** The guide speaks English at its own address. */
const openGuide = () =>
  openPage(currentLanguage() === LanguageCode.ko ? `${settings.GUIDE_URL}/ko` : settings.GUIDE_URL);

export const SupportMenu = ({ contactText, guideText }: { contactText: string; guideText: string }) => (
  <View style={styles.rows}>
    <MenuItem name="letter" title={contactText} onPress={contact} />
    <MenuItem name="book" title={guideText} onPress={openGuide}>
      <Icon name="arrowOut" />
    </MenuItem>
  </View>
);

const styles = StyleSheet.create({ rows: { paddingHorizontal: 4, paddingVertical: 8 } });
