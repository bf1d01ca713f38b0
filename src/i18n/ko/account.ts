import type { account as English } from '../en/account';

export const account: Record<keyof typeof English, string> = {
  // My page
  ask_quorvel: '쿼르벨 문의하기',
  body_text_write_introduction: '나를 소개해보세요',
  button_text_edit_profile: '프로필 수정하기',
  menu_header_title_interaction: '커뮤니티에서 받은 반응',
  menu_header_title_activity: '내 커뮤니티 활동',
  received_curious: '받은 궁금해요',
  received_interested: '받은 흥미로워요',
  received_like: '받은 좋아요',
  received_clap: '받은 박수',
  published_posts: '쓴 게시글',
  published_comments: '쓴 댓글',
  menu_title_contact: '쿼르벨에 문의하기',
  menu_title_guide: '쿼르벨 설명서',
  guide_quorvel: '쿼르벨 설명서',

  // Profile in an organisation
  title_text_arriliated_org: '기관 이름',
  statusMessage_title: '내 소개',
  H010_010_placeHolder_introduction: '취미, 특기, 관심사 등으로 나를 소개해보세요!',
  dialog_title_edit_profile_img: '프로필 사진 변경하기',
  dialog_content_edit_profile_img:
    '원하는 사진으로 프로필을 변경하세요. 사진이 없다면 뽑기를 눌러 랜덤 프로필을 사용해보세요.',
  dialog_button_1_edit_profile_img: '사진 올리기',
  dialog_button_2_edit_profile_img: '뽑기',
  toast_message_complete_edit_profile: '프로필을 수정했어요.',
  statusMessage_placeholder: '나를 소개하는 글을 써보세요.',

  // Settings
  title_bar_account_settings: '계정 설정',
  menu_title_account_info: '계정 정보',
  button_text_update_latest: '최신 버전으로 업데이트',
  button_text_update_using_version: '최신 버전 사용 중',

  // Which notifications to get
  menu_title_push_notification: '알림',
  menu_subTitle_push_notification: '쿼르벨에서 생겨나는 다양한 활동의 알림을 받아보세요.',
  push_refused_text: '휴대폰에서 쿼르벨 알림이 꺼져 있어요. 설정에서 알림을 허용해주세요.',
  marketing_notification: '마케팅 정보',
  marketing_notification_subtitle: '다양한 이벤트 소식을 받고 혜택을 누려보세요.',

  // Contact and report
  H010_010_text_contact_message: '문의 내용',
  textinput_placeholder_contact_quorvel:
    '결제 및 요금 문의 또는 쿼르벨에 대한 의견 등 더 좋은 쿼르벨이 될 수 있도록 여러분의 소중한 의견을 적어주세요.',
  atLeast_10: '10자 이상 입력해주세요.',
  mail_sent_success: '문의한 내용을 전달했습니다. 담당자가 곧 연락드리겠습니다.',

  // Account information
  title_bar_account_info: '계정 정보',
  menu_header_title_user_info: '사용자 정보',
  menu_header_title_connect_sso: '기관 계정 연결',
  menu_title_connecting_to_sso: '연결됨',
  menu_title_not_connected: '연결되지 않음',
  menu_header_title_security: '보안',
  menu_title_change_password: '비밀번호 변경하기',
  menu_title_delete_account: '계정 삭제하기',
  title_bar_edit_user_master_info: '사용자 정보 수정하기',
  H010_010_dialog_title_change_password: '비밀번호를 변경할 수 없어요',
  H010_010_dialog_content_change_password_sso: ' 계정은 기관을 통해 가입해서 비밀번호를 변경할 수 없어요.',
  H010_010_dialog_content_change_password_social: ' 계정은 소셜 로그인으로 가입해서 비밀번호를 변경할 수 없어요.',
  toast_message_edited_user_information: '사용자 정보를 수정했어요.',
  maintain_saved_account: '이 기기에 계정 저장하기',
  remove_saved_account: '이 기기에서 계정 지우기',

  // Change the password
  H010_010_text_nudge_change_password: '안전을 위해 현재 비밀번호를 입력해주세요.',
  changePassword_error_dismatch: '비밀번호가 일치하지 않아요.',
  accountInfo_toast_resetPassword: '비밀번호를 변경했어요.',

  // Delete the account
  H010_070_A090_3_selectItem_1: '수업이 끝났어요',
  H010_070_A090_3_selectItem_2: '다른 계정으로 가입할 거예요',
  H010_070_A090_3_selectItem_3: '기대했던 서비스가 아니에요',
  H010_070_A090_3_selectItem_4: '오류와 불편한 점이 많아요',
  H010_070_A090_3_selectItem_5: '다른 이유가 있어요',
  title_bar_delete_account: '계정 삭제하기',
  button_text_contact_one_on_one: '1:1 문의하기',
  infoBox_title_account_delete_institute:
    '운영 중인 기관이 있어 바로 탈퇴할 수 없습니다.\n탈퇴를 원하시면 쿼르벨으로 문의해주세요. ',
  infoBox_title_account_delete_space:
    '운영 중인 공간이 있어 바로 탈퇴할 수 없습니다. \n공간 삭제 혹은 소유자 변경 후 다시 시도해주세요.',
  H010_070_A090_1_description_1: '이름, 이메일 등 개인정보가 모두 삭제되고, 되돌릴 수 없어요.',
  H010_070_A090_1_description_2:
    '내가 쓴 게시글과 댓글은 공간에 그대로 남아요. 지우거나 고치고 싶은 게시글, 댓글, 반응이 있다면 계정을 삭제하기 전에 정리해주세요.',
  H010_070_A090_1_description_3: '계정을 삭제한 뒤에는 남아 있는 게시글을 지우거나 고쳐달라고 요청할 수 없어요.',
  H010_070_A090_1_checkBox: '쿼르벨 계정을 삭제하겠습니다.',
  H010_070_A090_3_title: '쿼르벨을 탈퇴하려는 이유가 무엇인가요? (복수응답)',
  H010_070_A090_3_input_placeholder: '어떤 이유인지 알려주시겠어요?',
  H010_070_A090_toast_invalid_sso_account: '쿼르벨에 로그인된 소셜 계정이 아닙니다.\n계정 정보를 다시 확인해주세요.',
  H010_010_dialog_title_account_deleted: '계정을 삭제했어요',
  H010_010_dialog_content_account_deleted: 'QUORVEL을 이용해 주셔서 감사합니다.',

  // Marketing information
  H010_020_text_marketing_description: '마케팅 정보 수신 동의',
  H010_020_text_quorvel_agreed_at: '쿼르벨 동의 일자 : %{args}',
  H010_020_text_quorvel_disagreed_at: '쿼르벨 동의 해지 일자 : %{args}',
  H010_020_dialog_marketing_disagree_button: '마케팅 정보 수신 거부하기',
  H010_020_dialog_marketing_receive_title: '쿼르벨 소식을 보내드릴게요!',
  H010_020_dialog_marketing_receive_description: '앱 푸시 알림 또는 이메일로 쿼르벨 광고성 정보가 수신됩니다.',
  H010_020_dialog_marketing_agree_button: '마케팅 정보 수신 동의하기',
  H010_020_dialog_marketing_refuse_title: '정말 거부하시겠어요?',
  H010_020_dialog_marketing_refuse_description:
    '거부 즉시 쿼르벨의 뉴스레터, 에듀테크 백서, 웨비나와 프로모션을 받을 수 없어요.',
  H010_020_dialog_marketing_continue_agree_button: '계속 받기',
};
