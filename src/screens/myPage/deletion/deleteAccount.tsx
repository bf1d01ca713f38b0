import { useEffect } from 'react';

import { ApiModule } from '../../../api';
import { inBackground, isNotFound } from '../../../api/failures';
import { Dialog, dialogButton } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { auth } from '../../../platform/auth';
import { script } from '../../../platform/script';
import { forgetAccount } from '../../../services/account/knownAccount';
import { FcmManager } from '../../../services/FcmManager';
import { RootViewManager } from '../../../services/overlays/RootViewManager';
import type { UserDeletDataDto } from '../../../wire/records/userBodies';

async function leave() {
  await auth.signOut();
  await script.restart();
}

/** Nothing here belongs to anybody any more, so the app starts anew however this is closed. */
function Farewell() {
  useEffect(() => () => void leave(), []);
  return (
    <Dialog
      title={t('H010_010_dialog_title_account_deleted')}
      content={t('H010_010_dialog_content_account_deleted')}
      buttons={[dialogButton('A', 'Word_Confirm')]}
    />
  );
}

/** It may have been deleted though nobody heard of it. */
const isGone = () => ApiModule.User.GET_current_user().then(() => false, isNotFound);

export async function deleteAccount(requestDeleteUser: UserDeletDataDto[]) {
  // Afterwards nobody could take the device off the list.
  await FcmManager.deleteToken();
  try {
    await ApiModule.User.DELETE_user({ requestDeleteUser });
  } catch (error) {
    if (!(await isGone())) {
      inBackground(FcmManager.registerToken());
      throw error;
    }
  }
  // Whoever signs up again on this phone is new.
  if (auth.currentUser) await forgetAccount(auth.currentUser.uid);
  RootViewManager.showRootPersistentView(<Farewell />);
}
