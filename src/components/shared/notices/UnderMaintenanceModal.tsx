import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { settings } from '../../../platform/settings';
import { openPage } from '../../../services/arrivals/UniversalManager';
import { deviceInfo } from '../../../services/deviceInfo';
import { CImage } from '../../core/CImage';
import { BodyText2, TouchableScale } from '../../LightDesign';
import { NoticeFrame } from './NoticeFrame';

/** Says that the service is being repaired, and how to reach people. */
export function UnderMaintenanceModal() {
  const phone = deviceInfo.isKorean ? settings.SUPPORT_PHONE_KOREA : settings.SUPPORT_PHONE_ELSEWHERE;
  return (
    <NoticeFrame
      title={t('B990_010_modal_title')}
      corner={
        <TouchableScale
          onPress={() => openPage(settings.SUPPORT_CHAT_URL)}
          normalColor="transparent"
          activeColor="transparent"
          accessibilityLabel={t('name_support_chat')}
        >
          <CImage src={picture('ILLUSTRATIONS_BUTTON_CHANNEL_TALK')} size={{ width: 102, height: 102 }} />
        </TouchableScale>
      }
    >
      <BodyText2 color="secondary" textAlign="center" margin={{ bottom: 12 }}>
        {t('B990_010_modal_description_1')}
      </BodyText2>
      <BodyText2 color="primary" bold="semi-bold" textAlign="center">
        {`${t('B990_010_modal_description_2')}: ${phone}`}
      </BodyText2>
    </NoticeFrame>
  );
}
