import { currentLanguage, t } from '../../../i18n';
import { settings } from '../../../platform/settings';
import { openPage } from '../../../services/arrivals/UniversalManager';
import { deviceInfo } from '../../../services/deviceInfo';
import { openAddress, openStore } from '../../../services/openAddress';
import type { NamedViews } from '../../../services/overlays/types';
import { helpPage } from '../../../services/text/addresses';
import { StateAtoms, useAtomValue } from '../../../state';
import { Dialog, dialogButton, type TextSegment } from '../../QuorvelDesign';

export function WelcomeBackDialog({ title, content }: NamedViews['welcomeBack']) {
  return <Dialog title={title} content={content} buttons={[dialogButton('A', 'Word_Confirm')]} />;
}

/** Asks the host of a reserved meeting, who enters early, when the others shall hear of it. */
export function PreZoomStartDialog({ startUrl, notifyNow }: NamedViews['preZoomStart']) {
  const startNow = () => {
    void openAddress(startUrl);
    notifyNow();
  };
  return (
    <Dialog
      title={t('F010_alert_send_notification_title')}
      content={t('F010_alert_send_notification_content')}
      buttons={[
        dialogButton('A', 'F010_alert_send_notification_confirm', () => void openAddress(startUrl)),
        dialogButton('B', 'F010_alert_send_notification_cancel', startNow),
      ]}
    />
  );
}

export function UpdateDialog({ isMandatory }: NamedViews['update']) {
  const language = useAtomValue(StateAtoms.UserAtom.state)?.language ?? currentLanguage();
  const kind = isMandatory ? 'force' : 'optional';
  const openHelp = () => openPage(helpPage(settings.UPDATE_HELP_URL, language));
  const withHelp: TextSegment[] = [
    { value: t(`G020_010_text_${kind}_update_android_1`) },
    { value: t(`G020_010_text_${kind}_update_android_2`), textDecorationLine: 'underline', onPress: openHelp },
    { value: t(`G020_010_text_${kind}_update_android_3`) },
  ];
  return (
    <Dialog
      title={t('G020_010_title_update')}
      content={t(`G020_010_text_${kind}_update`)}
      contents={deviceInfo.isAndroid ? withHelp : undefined}
      disableClose={isMandatory}
      buttons={
        isMandatory
          ? [dialogButton('A', 'Word_Update_Now', () => void openStore())]
          : [dialogButton('A', 'Word_Update', () => void openStore()), dialogButton('B', 'Word_Later')]
      }
    />
  );
}
