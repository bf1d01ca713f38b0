import { refusalOf } from '../../../../api/failures';
import { Dialog, dialogButton } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';

/** Tags that the space no longer has keep a post from being sent until they are taken out. Tells whether that was the reason. */
export function showGoneTags(error: unknown) {
  const names = refusalOf(error)?.data.data;
  if (!Array.isArray(names)) return false;
  RootViewManager.showRootView(
    <Dialog
      title={t('dialog_text_title_tag_reselect')}
      content={t('dialog_text_content_tag_reselect', { deleteTags: ` ${names.join(', ')}` })}
      buttons={[dialogButton('A', 'dialog_text_buttons_pop')]}
    />,
  );
  return true;
}
