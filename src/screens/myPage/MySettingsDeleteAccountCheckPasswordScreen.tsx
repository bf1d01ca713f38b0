import { useEffect, useEffectEvent, useState } from 'react';

import { codeOf } from '../../api/failures';
import { PasswordField } from '../../components/shared/forms/fields';
import { t } from '../../i18n';
import { auth } from '../../platform/auth';
import { AuthProvider, GivenUp } from '../../services/account/AuthProvider';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { beginNavigation } from '../../services/navigation/beginNavigation';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { useLeave, useReplace } from '../../services/navigation/useLeave';
import { tell } from '../../services/overlays/tell';
import { StateAtoms, useAtomValue } from '../../state';
import { DeletionPage } from './deletion/DeletionPage';
import { orTellWhyNot, reauthenticate } from './password/reauthenticate';

async function checkPassword(password: string) {
  const isStillWanted = beginNavigation();
  const isProved = await orTellWhyNot(reauthenticate(auth.currentUser?.email ?? '', password));
  if (isProved && isStillWanted()) navigate('MySettingsDeleteAccountReasonScreen');
}

/** Whoever has no password signs in once more as they always do. */
async function checkProvider(goOn: () => void, leave: () => void) {
  try {
    const user = auth.currentUser;
    if (!user) return;
    await AuthProvider.reAuthenticate(user);
  } catch (error) {
    leave();
    if (error instanceof GivenUp) return;
    const isSomebodyElse = ['auth/user-mismatch', 'auth/user-not-found'].includes(codeOf(error));
    tell(isSomebodyElse ? 'H010_070_A090_toast_invalid_sso_account' : 'total_alert_serverError');
    return;
  }
  goOn();
}

/** Nobody else may delete the account. */
export function MySettingsDeleteAccountCheckPasswordScreen() {
  const hasPassword = useAtomValue(StateAtoms.UserAtom.state)?.provider === 'password';
  const [password, setPassword] = useState('');
  const { isBusy, run } = useOneAtATime();
  const leave = useLeave();
  const replace = useReplace();
  /** Without a password there is nothing here to come back to. */
  const goOn = () => replace('MySettingsDeleteAccountReasonScreen');
  const begin = useEffectEvent(() => void (hasPassword || run(() => checkProvider(goOn, leave))));
  useEffect(() => begin(), []);

  const check = () => void run(() => checkPassword(password));
  return (
    <DeletionPage action="Word_Next" isReady={password !== ''} isBusy={isBusy} onPress={check}>
      {hasPassword && (
        <PasswordField
          caption={t('Word_Password')}
          isRequired
          returnKeyType="done"
          onChangeText={setPassword}
          onSubmitEditing={() => password && check()}
        />
      )}
    </DeletionPage>
  );
}
