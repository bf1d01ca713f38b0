import { useState } from 'react';

import { Notes } from '../../components/shared/forms/Notes';
import { t } from '../../i18n';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { CheckRow } from './deletion/CheckRow';
import { DeletionPage } from './deletion/DeletionPage';

/** What is lost with the account, and what stays. */
export function MySettingsDeleteAccountScreen() {
  const [isAgreed, setAgreed] = useState(false);
  return (
    <DeletionPage
      action="Word_Next"
      isReady={isAgreed}
      onPress={() => navigate('MySettingsDeleteAccountCheckPasswordScreen')}
    >
      <Notes
        bullet="IC_BULLET_FILLED_SMALL"
        notes={[
          t('H010_070_A090_1_description_1'),
          t('H010_070_A090_1_description_2'),
          t('H010_070_A090_1_description_3'),
        ]}
      />
      <CheckRow text={t('H010_070_A090_1_checkBox')} isChecked={isAgreed} onToggle={() => setAgreed(!isAgreed)} />
    </DeletionPage>
  );
}
