import { useEffect, useState } from 'react';

import { ApiModule } from '../../api';
import { auth } from '../../platform/auth';
import { script } from '../../platform/script';
import { isNewcomer } from '../../services/account/knownAccount';
import { useSource } from '../../services/loading/useSource';
import { navigate, sendScreenEvent } from '../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../state';
import { Welcome } from './Welcome';

/** Leads a user who is signed in, but not through with signing up, to their next step. */
function useNextStep() {
  const account = useAtomValue(StateAtoms.UserAtom.state);
  const isOutOfReach = useAtomValue(StateAtoms.UserAtom.isOutOfReach);

  useEffect(() => {
    const session = auth.currentUser;
    const later = (ms: number, step: () => void) => void setTimeout(step, ms);
    if (!session) later(300, () => sendScreenEvent('AuthLoginMainScreen'));
    // Nobody knows yet whether they have an account.
    else if (isOutOfReach) return;
    else if (!session.emailVerified) later(100, () => navigate('AuthEmailVerifyScreen'));
    else if (!account?.email) later(100, () => navigate('AuthTermsScreen'));
    else later(100, () => navigate('ProfileInfoAddScreen'));
  }, [account, isOutOfReach]);
}

const RETRY_MS = 10_000;

/**
 * Whoever could not be let in because the service was out of reach is let in when it answers again. That takes a while in any
 * case: what only works for a moment would restart the app without end.
 */
function useAnotherTry() {
  const isOutOfReach = useAtomValue(StateAtoms.UserAtom.isOutOfReach);
  const [isTime, setTime] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setTime(true), RETRY_MS);
    return () => clearTimeout(timer);
  }, []);
  const startAnew = () => void script.restart();
  const goOn = async (error: unknown) => {
    if (auth.currentUser && (await isNewcomer(auth.currentUser, error))) startAnew();
  };
  useSource({
    of: isOutOfReach && isTime ? [] : null,
    load: ApiModule.User.GET_current_user,
    onAnswer: startAnew,
    onFailure: (error) => void goOn(error),
    every: RETRY_MS,
  });
}

export function AuthLoginMainScreen() {
  useNextStep();
  useAnotherTry();
  return <Welcome open={navigate} />;
}
