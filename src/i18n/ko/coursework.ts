import type { coursework as English } from '../en/coursework';

export const coursework: Record<keyof typeof English, string> = {
  // Content tab
  F010_040_blank_make_section_title: '첫 섹션을 만들어보세요!',
  banner_text_coursework_tab: '섹션의 편집 내용이 실시간으로 참여자들에게 보입니다.',
  button_text_content: '콘텐츠',
  menu_header_title_attendance_status: '수강 상태',
  menu_header_title_content_type: '콘텐츠 종류',
  menu_header_title_content_status: '상태',
  label_text_all_contents: '모든 콘텐츠',
  blank_subTitle_1_coursework_empty_search: '검색 결과가 없어요.\n다른 검색어를 쓰거나 필터를 바꿔보세요.',
  blank_subTitle_1_coursework_participant: '곧 새로운 콘텐츠가 올라와요!\n잊지 말고 다시 들러주세요.',
  blank_subTitle_1_coursework_section: '첫 섹션을 만들어보세요!',
  blank_subTitle_1_coursework_content: '나만의 콘텐츠를 만들어보세요!',
  blank_button_1_coursework_section: '섹션 추가하기',

  // Badges of a content
  F010_010_text_left_days: '%{days}일 남음',
  F010_010_text_left_hours: '%{hours}시간 남음',
  F010_010_text_left_minutes: '%{minutes}분 남음',
  F010_lectureItem_tag_reserved_months: '%{value}개월 뒤 시작 예정',
  F010_lectureItem_tag_reserved_days: '%{value}일 뒤 시작 예정',
  F010_lectureItem_tag_reserved_hours: '%{value}시간 뒤 시작 예정',
  F010_lectureItem_tag_reserved_minutes: '%{value}분 뒤 시작 예정',
  F010_lectureItem_tag_delay: '지연 중',
  F010_010_text_less_than_one_minute: '1분 미만',

  // What content is good for
  titleBra_title_use_content_feature: '콘텐츠를 사용해보세요!',
  D050_040_dialog_explain_coursework_free: '콘텐츠는 프리미엄 공간에서 이용할 수 있어요.',
  D050_040_dialog_explain_main_1_title: '📌 콘텐츠란?',
  D050_040_dialog_explain_main_1_description:
    '자료를 올리거나 퀴즈를 만들어 학습 효과를 높일 수 있어요. 실시간 강의, 동영상, 퀴즈 등 다양한 콘텐츠를 자유롭게 추가해보세요.',
  D050_040_dialog_explain_main_2_title: '📌 콘텐츠, 이렇게 활용하세요!',
  D050_040_dialog_explain_main_2_description:
    '여러 종류의 콘텐츠로 풍성한 학습 경험을 만들 수 있어요. 콘텐츠를 모아두는 것은 물론, 외부 도구 연결과 알림, 통계까지 함께 쓸 수 있어요. 어떤 점이 좋은지 아래에서 확인해보세요.',
  D050_040_dialog_explain_sub_1_description:
    '매번 줌 링크를 알려야 했나요? 접속하지 않은 학습자를 찾아 전화했나요? 쿼르벨에서는 학습자가 시작 알림을 받을 수 있어 강의를 놓치지 않아요.',
  D050_040_dialog_explain_sub_2_description:
    '동영상을 올리고 시청 현황을 확인해보세요. 출석 확인, 거꾸로 수업 등 다양하게 활용할 수 있어요.',
  D050_040_dialog_explain_sub_3_description:
    '수업에 외부 도구를 함께 쓴다면 링크로 연결해보세요. 구글 미트, 블로그, 노션 링크를 한곳에서 볼 수 있어요!',
  D050_040_dialog_explain_sub_4_description:
    '아무리 좋은 콘텐츠라도 상호 작용이 없으면 학습자는 흥미를 잃을 수 있어요. 퀴즈로 학습 이해도를 확인하고 참여도를 높여보세요. 채점은 쿼르벨이 대신합니다.',
  D050_040_dialog_explain_sub_5_description:
    '중요한 자료나 공지를 참여자와 나누고 싶나요? 노트에는 학습에 필요한 첨부 파일과 안내를 담을 수 있어요.',

  // Content card
  body_text_no_deadline_content_item: '마감 기한이 없는 콘텐츠예요.',
  F050_040_text_no_dead_line_admin: '마감 기한이 없는 콘텐츠예요.',
  F050_040_text_no_dead_line_vod_admin: '참여자는 기한 없이 동영상을 볼 수 있어요.',
  F050_040_text_not_started_yet: '아직 시작하지 않았어요',
  F040_010_modal_information_completed: '완료',
  E030_031_text_video_view_progress_transcoding: '곧 동영상을 볼 수 있어요.',

  // Actions on a content
  menu_title_visible_hidden: '공개하기',
  menu_title_hide_quiz: '비공개',
  menu_title_move_content_up: '콘텐츠 위로 옮기기',
  menu_title_move_content_down: '콘텐츠 아래로 옮기기',
  menu_title_move_section: '섹션 옮기기',
  actionSheet_data_title_copy_content_link: '콘텐츠 링크 복사하기',
  toast_message_error_cannot_edit_participant_content: '다른 참여자가 올린 콘텐츠는 수정할 수 없어요.',
  F010_text_only_desktop: 'PC 웹에서만 이용할 수 있어요.',
  toast_message_complete_reorder_content_section: '섹션과 콘텐츠 순서를 변경했어요.',
  toast_complete_link_copied: '링크를 복사했어요.',
  toast_message_visible_content: '콘텐츠를 공개했어요.',
  toast_message_hidden_content: '콘텐츠를 비공개로 바꿨어요.',
  dialog_title_delete_content: '콘텐츠를 삭제할까요?',
  dialog_content_delete_content: '삭제한 콘텐츠는 되돌릴 수 없어요.',
  toast_message_complete_delete_content: '콘텐츠를 삭제했어요.',
  F010_040_text_select_section: '섹션 선택하기',
  F010_040_toast_section_moved: '콘텐츠를 다른 섹션으로 옮겼어요.',

  // Choose a kind of content
  F010_010_zoom_session_title: '줌 강의',
  F010_010_zoom_session_description: '쿼르벨에서 줌으로 강의를 시작해보세요.',
  F010_010_url_description: '링크를 간편하게 올릴 수 있어요.',
  F010_010_note_description: '자유롭게 활용해보세요! 글과 공지, 첨부 파일 등을 나눌 수 있어요.',
  F010_010_vod_title: '동영상',
  F010_010_vod_description: 'PC 웹에서만 만들 수 있어요.',
  F010_010_quiz_description: 'PC 웹에서만 만들 수 있어요.',
  F010_010_modal_zoom_session_title: '줌 강의',
  F010_010_modal_zoom_session_content_1: '쿼르벨을 통해 줌을 설정하고 사용해보세요.',
  F010_010_modal_zoom_session_content_2: '관리자와 참여자 모두 줌 앱을 설치해야 해요.',
  F010_010_modal_zoom_session_content_3: 'PC와 모바일에서 이용할 수 있어요.',
  F010_010_modal_url_content_1: '링크를 간편하게 올릴 수 있어요.',
  F010_010_modal_note_content_1: '강의 노트와 공지를 자유롭게 쓰고 파일도 첨부해보세요.',
  F010_010_modal_vod_title: '동영상',
  F010_010_modal_vod_content_1: '동영상 파일을 올려보세요.',
  F010_010_modal_vod_content_2: '유튜브나 비메오 링크를 붙여 넣어 동영상을 올릴 수 있어요.',
  F010_010_modal_vod_content_3: '시청 현황을 확인하고, 다 보지 않은 참여자에게 알림을 보낼 수 있어요.',
  F010_010_modal_quiz_content_1: '자동으로 채점되는 퀴즈로 참여자의 학습을 도와주세요.',
  F010_button_add_coursework: '콘텐츠 추가하기',
  title_text_quorvel_lab: '쿼르벨 실험실',
  title_text_quorvel_lab_sub: '쿼르벨에서 다양한 콘텐츠를 제작하고 있어요.',
  D060_020_020_modal_title: '쿼르벨에서 실시간 강의를 진행하세요!',
  D060_020_020_modal_content: '실시간 강의를 시작하려면 줌 계정을 연결해주세요.',
  D060_020_020_modal_cancel: '취소',
  D060_020_020_modal_connect: '연결하기',

  // Content editor
  F030_010_text_add_description: '설명을 입력해주세요',
  menu_title_editor_view: '편집 화면',
  subTitle_text_set_participation_period: '참여 기간 설정하기',
  F030_010_text_set_start_end_time: '시작 시간과 마감 시간 설정하기',
  F030_010_text_add_title: '제목을 입력해주세요',
  F030_010_text_write_url: '링크를 붙여 넣어주세요',
  F030_010_text_set_notification: '콘텐츠 알림',
  F030_010_text_set_notification_sub: '구성원에게 콘텐츠 알림을 보내요.',
  F010_alert_title_delete_content: '콘텐츠를 삭제할까요?',
  F010_alert_description_delete_content: '삭제한 콘텐츠는 되돌릴 수 없어요.',
  F010_010_toast_content_deleted: '콘텐츠를 삭제했어요.',
  menu_header_title_content_menu: '콘텐츠 메뉴',
  F070_010_toast_after_creation: '콘텐츠를 만든 뒤에 진행 화면을 볼 수 있어요.',
  F010_010_toast_content_edited: '콘텐츠를 저장했어요.',
  F010_010_toast_content_added: '새 콘텐츠를 추가했어요.',

  // Times and Zoom settings
  F030_010_text_set_start_time_sub: '콘텐츠에 참여할 수 있는 기간을 정해주세요.',
  F030_010_nudge_zoom_settings: '콘텐츠를 만든 뒤에는 설정을 바꿀 수 없어요.',
  F030_010_text_waiting_room_sub: '대기실에서 승인한 참여자만 들어오게 하기',
  F030_010_text_mute_entry: '참여자가 들어올 때 음소거하기',
  F030_010_text_do_not_save: '저장하지 않기',
  F030_010_text_auto_save: '녹화 영상을 콘텐츠에 자동으로 올리기',
  F030_010_text_auto_save_sub: '줌 유료 계정이 있어야 이용할 수 있어요.',
  F030_010_on_boarding_tooltip_title: '줌 녹화 영상을 콘텐츠에 자동으로 올리기',
  F030_010_on_boarding_tooltip_content:
    "'녹화 영상을 콘텐츠에 자동으로 올리기'를 선택하면, 줌 강의가 끝난 뒤 녹화 영상이 콘텐츠에 자동으로 올라가요!",

  // Sections
  titleBar_title_reorder: '순서 변경하기',
  titleBar_title_add_section: '섹션 추가하기',
  titleBar_title_rename: '섹션 이름 변경하기',
  toast_message_complete_reorder_section: '섹션과 콘텐츠 순서를 변경했어요.',
  blank_subTitle_1_section_modal: '첫 섹션을 만들어보세요!',
  toast_message_select_section: '섹션을 선택했어요.',
  toast_message_add_new_section: '새 섹션을 추가했어요.',
  toast_message_error_limit_section_title: '30자까지 쓸 수 있어요.',
  toast_message_complete_rename: '섹션 이름을 변경했어요.',
  dialog_title_delete_section: '섹션을 삭제할까요?',
  dialog_content_delete_section: '섹션에 있는 콘텐츠가 모두 삭제되고, 되돌릴 수 없어요.',
  toast_message_complete_delete_section: '섹션을 삭제했어요.',
  section_gone: '삭제된 섹션이에요. 다른 섹션을 선택해주세요.',
  F010_040_text_section_empty: '비어 있는 섹션이에요',
  F010_040_dialog_title_delete_section_others_content: '다른 사람이 만든 콘텐츠가 있어요!',
  F010_040_dialog_description_delete_section_others_content:
    '다른 사람이 만든 콘텐츠가 있는 섹션은 삭제할 수 없어요. 삭제하려면 관리자에게 요청해주세요.',
  F010_040_dialog_title_delete_section_hidden_content: '다른 사람이 만든 비공개 콘텐츠가 있어요!',
  F010_040_dialog_description_delete_section_hidden_content:
    '다른 사람이 만든 비공개 콘텐츠가 있는 섹션은 삭제할 수 없어요. 삭제하려면 관리자에게 요청해주세요.',
};
