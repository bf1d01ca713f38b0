import { t } from '../../../../i18n';
import { copyText } from '../../../../platform/clipboard';
import { settings } from '../../../../platform/settings';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { orTell } from '../../../../services/overlays/tell';

/** The page that opens a space, as people write it: a code follows. */
export const ENTRY_PAGE = `${settings.WEB_DOMAIN}/`;

/** Puts a text on the clipboard and says what it was. */
export async function copy(text: string, what: string) {
  if (await orTell(copyText(text)))
    RootViewManager.showToastAlert({ type: 'complete', message: t('B011_copied', { arg: what }) });
}
