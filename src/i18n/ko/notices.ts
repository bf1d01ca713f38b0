import type { notices as English } from '../en/notices';

export const notices: Record<keyof typeof English, string> = {
  // Welcome back
  G030_dialog_title_welcomeback: '쿼르벨에 다시 오신 걸 환영해요!',
  G030_dialog_description_welcomeback: '휴면 상태가 해제됐어요.',

  // Updates of the app
  G020_010_title_update: '쿼르벨이 업데이트 되었어요!',
  G020_010_text_force_update_android_1: '새롭고 놀라운 기능을 준비했어요. 혹시 업데이트에 문제가 있다면 ',
  G020_010_text_force_update_android_2: '여기',
  G020_010_text_force_update_android_3: '를 확인해주세요.',
  G020_010_text_force_update: '새롭고 놀라운 기능을 준비했어요.',
  G020_010_text_optional_update_android_1:
    '새롭고 놀라운 기능을 준비했어요. 지금 업데이트하시겠어요? 혹시 업데이트에 문제가 있다면 ',
  G020_010_text_optional_update_android_2: '여기',
  G020_010_text_optional_update_android_3: '를 확인해주세요.',
  G020_010_text_optional_update: '새롭고 놀라운 기능을 준비했어요. 지금 업데이트하시겠어요?',

  // Maintenance and shutdown
  Z990_shutDown_text_period: '%{month}월 %{date}일(%{weekday}) %{start} - %{end}',
  B990_010_modal_title: '시스템 점검 안내',
  B990_010_modal_description_1:
    '현재 시스템을 점검 중 입니다.\n서비스 이용에 불편을 드려 죄송합니다.\n잠시만 기다려주세요!',
  B990_010_modal_description_2: '전화',

  // Start of a live session
  F010_alert_send_notification_title: '참여자에게 알림을 보낼까요?',
  F010_alert_send_notification_content:
    '준비를 위해 강의 예약 시간보다 먼저 입장하시나요? 강의 시작 알림을 예약 시간에 보낼지, 지금 보낼지 선택해주세요.',
  F010_alert_send_notification_cancel: '지금',
  F010_alert_send_notification_confirm: '예약 시간에',
};
