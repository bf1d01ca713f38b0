import type { home as English } from '../en/home';

export const home: Record<keyof typeof English, string> = {
  // Spaces of an organisation
  label_text_active_space: '활동 공간',
  label_text_inactive_space: '종료 공간',
  blank_subTitle_1_blank_spaces: '공간을 만들고\n소통을 시작해보세요!',
  blank_buttons_1_blank_spaces: '공간 만들기',
  blank_subTitle_1_blank_inactive_spaces: '종료된 공간이 없어요.',
  blank_subTitle_1_blank_active_spaces: '활동 중인 공간이 없어요.',

  // Invitations to a space
  menu_header_title_invited_new_space: '새로운 공간에 초대받았어요!',
  button_text_check_invitation: '초대 확인하기',
  onboarding_title_invitation_org: '초대받았어요!',
  onboarding_content_invitation_org: '새로운 공간에 초대받았어요!\n어떤 공간인지 확인해보세요.',
  onboarding_button_1_invitation_org: '나중에',
  onboarding_button_2_invitation_org: '지금 확인하기',
  navigationBar_title_check_invitation: '초대 확인하기',
  headline_text_invited_participant: '공간에\n참여자로 초대받았어요',
  headline_text_invited_admin: '공간에\n관리자로 초대받았어요',
  button_text_join_space_invited: '공간 참여하기',
  button_text_decline: '거절하기',
  dialog_title_decline_invitation: '초대를 거절할까요?',
  dialog_content_decline_invitation: '거절하면 다시 초대받아야 공간에 참여할 수 있어요.',
  dialog_button_1_decline_invitation: '거절하기',

  // Banner of a live session
  F010_banner_liveSession_title: '%{space_name}에서 실시간 강의가 진행중이에요 : %{content_title}',

  // No organisation yet
  headline_text_welcome_quorvel: '쿼르벨에 오신걸\n환영합니다!',
  body_text_make_space_together: '함께 공간을 만들어볼까요?',
  button_text_create_space: '공간 만들기',
  button_text_join_space: '공간 참여하기',
  menu_header_title_manage_account: '계정 관리',
  menu_title_settings: '설정',
  menu_title_logout: '로그아웃',

  // What is new
  dialog_children_title_new_quorvel_40: '더 새로워진\n쿼르벨 4.0을 \n만나보세요!',
  dialog_children_suTitle_new_quorvel_40: '모두가 성장할 수 있는 학습 경험을 만들어요!',
  dialog_button_1_new_quorvel_40: '지금 만나보기',
  dialog_button_2_new_quorvel_40: '자세히 알아보기',
  onboarding_title_new_quorvel_40_1: '기관이 새롭게 생겼어요!',
  onboarding_content_new_quorvel_40_1:
    '내가 소속된 공간들과 기관을 확인하세요.\n활동 공간과 종료 공간은 여기서 확인 할 수 있어요.',
  onboarding_title_new_quorvel_40_2: '모든 공간의 새 게시글은 여기서 모아볼 수 있어요.',
  onboarding_title_new_quorvel_40_3: '알림은 여기서 확인할 수 있어요.',
  onboarding_title_new_quorvel_40_4: '기관별로 다르게 프로필을 설정해보세요.',

  // Organisations and new posts
  menu_header_title_org_manage: '관리',
  menu_title_create_premium_org: '프리미엄 기관 만들기',
  menu_title_create_space: '공간 만들기',
  menu_title_join_space: '공간 참여하기',
  button_text_invited_org_list_decline: '거절하기',
  button_text_invited_org_list_check_now: '지금 확인하기',
  dialog_title_only_web_manage_org: 'PC 웹에서 열어주세요',
  dialog_content_only_web_manage_org: '기관은 PC 웹에서만 만들고 관리할 수 있어요.',
  blank_subTitle_1_newsfeed: '새로운 게시글이 없어요.',

  // Notifications
  label_text_all: '전체',
  label_text_priority: '중요',
  label_text_activity: '활동',
  label_text_updates: '소식',
  label_text_all_space: '모든 공간',
  blank_subTitle_1_notifications: '새로운 알림이 없어요.',
  menu_header_title_select_space: '공간 선택하기',

  // Shortcuts of a space
  toast_message_open_in_desktop: 'PC 웹에서 열어주세요.',
  label_text_add_vavida: 'Vavida 추가하기',
  button_text_view_all: '전체 보기',
  titleBar_title_shortcut: '바로가기',
  label_text_add_vavida_title: 'Vavida',
  menu_description_add_vavida: '메타버스 교육을 경험해보세요.',
  menu_description_add_vavida_free_space: '쿼르벨 프리미엄으로 업그레이드하고 추가해보세요!',
};
