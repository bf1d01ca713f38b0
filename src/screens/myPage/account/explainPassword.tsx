import { StyleSheet, View } from 'react-native';

import { CImage, Dialog, dialogButton, icon, LabelL, NeutralColor } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { RootViewManager } from '../../../services/overlays/RootViewManager';
import type { SignedInUser } from '../../../state/UserAtom';

const waysIn = {
  sso: () => ({ logo: icon('key'), name: 'SSO' }),
  apple: () => ({ logo: picture('IC_ACCOUNT_APPLE_LOGO_MEDIUM'), name: t('Word_Apple') }),
  google: () => ({ logo: picture('IC_ACCOUNT_GOOGLE_LOGO_MEDIUM'), name: t('Word_Google') }),
};

/** Tells somebody who signs in elsewhere that there is no password here to change. */
export function explainPassword(email: string, provider: Exclude<SignedInUser['provider'], 'password'>) {
  const { logo, name } = waysIn[provider]();
  const reason = t(
    provider === 'sso'
      ? 'H010_010_dialog_content_change_password_sso'
      : 'H010_010_dialog_content_change_password_social',
  );
  RootViewManager.showRootView(
    <Dialog
      title={t('H010_010_dialog_title_change_password')}
      content={email + reason}
      buttons={[
        { type: 'A', size: 'medium', text: t('Word_OK') + t('Word_Do_It') },
        dialogButton('B', 'F040_010_modal_delete_cancel'),
      ]}
    >
      <View style={styles.box}>
        <CImage src={logo} />
        <LabelL>{name}</LabelL>
      </View>
    </Dialog>,
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    padding: 12,
    borderRadius: 12,
    backgroundColor: NeutralColor['neutral-95'],
  },
});
