import { useState } from 'react';

import { BodyText2 } from '../../components/LightDesign';
import { EmailField, Fault } from '../../components/shared/forms/fields';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { goBack } from '../../services/navigation/QuorvelNavigationModule';
import { privacy } from '../../services/privacy';
import { AuthPage } from './page/AuthPage';
import { MainButton } from './page/buttons';
import { Illustration } from './page/EmailMessage';
import { resetPassword } from './resetPassword';

export function AuthResetPasswordCheckEmailScreen() {
  const { isBusy, run } = useOneAtATime();
  const [email, setEmail] = useState('');
  const isValid = privacy.isEmailValid(email);
  const submit = () => void run(() => resetPassword(email));
  return (
    <AuthPage
      title={t('B010_010_text_auth_reset_password_header')}
      onBack={goBack}
      footer={<MainButton text={t('Word_Next')} isReady={isValid} isBusy={isBusy} onPress={submit} />}
    >
      <Illustration name="ILLUSTRATIONS_BLANK_SEARCH" />
      <BodyText2 color="primary" textAlign="center" margin={{ top: 16, bottom: 12 }}>
        {t('B010_010_text_auth_reset_password_description1')}
      </BodyText2>
      <EmailField onChangeText={setEmail} onSubmitEditing={() => isValid && submit()} />
      {email !== '' && !isValid && <Fault text={t('email_invalid')} />}
    </AuthPage>
  );
}
