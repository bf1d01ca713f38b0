import { Icon } from '../../components/QuorvelDesign';
import { MenuItem } from '../../components/shared/lists/MenuItem';
import { currentLanguage, LanguageCode, t } from '../../i18n';
import { settings } from '../../platform/settings';
import { openPage } from '../../services/arrivals/UniversalManager';
import { SettingsPage } from './settings/SettingsPage';

/** The documents that everybody has agreed to. */
export function MySettingsPolicyItemsScreen() {
  const documents = [
    [t('Word_Terms_Of_Service'), settings.TERMS_URL],
    // In Korea a document of its own tells what becomes of personal information.
    currentLanguage() === LanguageCode.ko
      ? [t('Word_Personal_Information'), settings.PERSONAL_INFORMATION_URL]
      : [t('Word_Privacy_Policy'), settings.PRIVACY_URL],
  ] as const;
  return (
    <SettingsPage title="Word_Policies">
      {documents.map(([name, address]) => (
        <MenuItem key={name} title={name} onPress={() => openPage(address)}>
          <Icon name="arrowOut" />
        </MenuItem>
      ))}
    </SettingsPage>
  );
}
