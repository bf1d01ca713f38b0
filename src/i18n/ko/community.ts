import type { community as English } from '../en/community';

export const community: Record<keyof typeof English, string> = {
  // Community tab
  toast_message_inactive_space: '종료된 공간이에요.',
  text_show_more_pinned: '더보기',
  blank_text_1_talk_everyone: '대화를 시작해보세요!',
  blank_text_2_talk_everyone: '이제 막 시작된 공간이에요.',
  empty_text_keyword_search: '검색 결과가 없어요.',
  empty_text_keyword_research: '다른 검색어를 쓰거나 필터를 바꿔보세요.',
  text_input_text_any_thoughts: '생각을 나눠보세요!',
  dialog_content_continue_writing: '임시저장한 글이 있어요. 이어서 쓸까요?',
  dialog_buttons_2_new_write: '새로 쓰기',

  // Filters and search
  transparentBar_title_all_posts: '모든 게시글',
  chip_text_pinned: '고정된 게시글',
  chip_text_question: '질문',
  chip_text_feedback: '피드백',
  chip_text_my_post: '내 게시글',
  chip_text_reaction: '반응한 게시글',
  chip_text_top: 'TOP 게시글',
  chip_text_unsolve: '해결되지 않은 게시글',
  chip_text_unread: '읽지 않은 게시글',
  transparentBar_title_all_tags: '모든 태그',
  text_input_text_keyword: '주제, 이름, 번호로 찾기',
  actionSheet_title_filter: '필터',

  // Actions on a post
  actionSheet_data_1_title_not_pin: '고정 해제하기',
  actionSheet_data_1_title_pin: '고정하기',
  actionSheet_data_2_title_report: '신고하기',
  actionSheet_data_3_title_change_tag: '태그 변경하기',
  actionSheet_data_1_edit: '게시글 수정하기',
  actionSheet_data_2_delete: '삭제하기',
  dialog_title_delete_post: '게시글 삭제하기',
  dialog_content_delete_post: '게시글을 삭제할까요? 삭제한 게시글은 되돌릴 수 없어요.',
  toast_complete_delete_post: '게시글을 삭제했어요.',
  toast_error_text_cant_delete: '댓글이 있는 게시글은 삭제할 수 없어요.',
  chat_notice_setting: '알림 켜기',
  view_edit_history: '수정 기록 보기',
  delete_question: '질문 삭제하기',
  copy_question: '질문 복사하기',

  // Post card
  header_text_anonymous: '익명',
  post_chat_number: '댓글 %{chatNumber}개',
  post_room_number: '대화방 %{roomNumber}개',
  button_text_question_too: '나도 궁금해요',
  button_text_interest: '흥미로워요',
  button_text_clap: '박수 쳐요',
  E030_4_21_5_dialog_text: '익명 프로필입니다.',

  // Chips of a post
  badge_text_unsolve_question: '해결되지 않은 질문',
  badge_text_solve_question: '해결된 질문',
  badge_text_chat: '실명 피드백',
  badge_text_top: 'TOP',

  // Write a post
  banner_warning_all_push: '모든 구성원에게 푸시 알림을 보내요.',
  banner_information_anonymous_post: '익명으로 올라가는 게시글이에요! 관리자만 실명을 볼 수 있어요.',
  badge_text_pin: '고정됨',
  badge_text_question: '질문',
  text_input_title_optional: '제목 (선택)',
  menu_text_1_write_question: '질문하기',
  menu_selector_text_image: '이미지',
  menu_selector_text_file: '파일',
  menu_text_1_write_urgent: '긴급 공지',
  menu_text_2_write_urgent: '공간의 모든 구성원에게 푸시 알림을 보내요.',
  menu_text_3_write_urgent: '기기 자체적으로 쿼르벨 알림을 끈 경우 알림을 받을 수 없습니다.',
  menu_text_2_write_question: '이 게시글을 질문으로 올려요.',
  menu_text_1_write_feedback: '피드백',
  menu_text_2_write_feedback: '참여자와 1:1 대화방에서 이야기해요.',
  menu_text_3_write_feedback: '모든 관리자',
  menu_text_4_write_feedback: '나만',
  menu_text_5_write_feedback: '익명 피드백으로 받기',

  // Tags of a post
  text_input_text_tag_input: '태그를 입력하세요',
  text_input_text_tag_add: '태그 추가하기',
  menu_text_no_tag: '찾고 있는 태그가 없어요.',
  toast_error_participant_create_tag: '참여자는 새 태그를 만들 수 없어요.',
  toast_warning_text_tag_200: '태그는 200개까지 추가할 수 있어요.',
  dialog_title_file_limit: '파일 용량을 넘었어요',
  dialog_content_file_limit: '올릴 수 있는 용량보다 큰 파일이에요. 더 작은 파일을 선택해주세요.',
  dialog_buttons_1_apply: '적용하기',

  // Publish, edit, keep as a draft
  toast_complete_write_post: '게시글을 올렸어요.',
  dialog_text_title_tag_reselect: '태그 다시 선택하기',
  dialog_text_content_tag_reselect:
    '선택한 %{deleteTags} 태그를 관리자가 삭제했어요. 게시글로 돌아가 태그를 다시 선택해주세요.',
  dialog_text_buttons_pop: '게시글로 돌아가기',
  toast_compete_edit_post_end: '게시글을 수정했어요.',
  toast_error_post_fail: '게시글을 올리지 못했어요. 다시 시도해주세요.',
  actionSheet_text_title_write_out: '임시저장할까요?',
  actionSheet_text_data_1_continue: '계속 쓰기',
  actionSheet_text_data_2_save: '임시저장하기',
  dialog_text_title_rewrite_out: '게시글 수정 취소하기',
  dialog_content_rewrite_out: '수정을 취소할까요? 바꾼 내용은 저장되지 않아요.',
  dialog_buttons_1_rewrite_out: '계속 수정하기',
  dialog_buttons_2_rewrite_out: '나가기',
  delete_revise: '수정한 내용 지우기',

  // Filter by tags
  titleBar_title_tag: '태그',
  buttom_text_tag_select: '태그 적용하기',
  buttom_text_tag_unselect: '전체 해제하기',

  // Manage tags
  editorBar_title_tag_edit: '태그 수정하기',
  header_text_tag_reorder: '순서 변경하기',
  buttom_text_done: '완료',
  text_input_text_write_tag_name: '태그 추가하기',
  actionSheet_button_edit: '수정하기',
  toast_complete_tag_reorder: '태그 순서를 변경했어요.',
  toast_error_duplicate_name: '이미 있는 이름입니다.',
  toast_complete_tag_filter_edit: '태그를 수정했어요.',
  dialog_title_delete_tag: '태그를 삭제할까요?',
  dialog_content_delete_tag: '삭제한 태그는 되돌릴 수 없어요.',
  toast_complete_delete_tag: '태그를 삭제했어요.',
  dialog_title_replace_delete: '태그 바꾸고 삭제하기',
  dialog_content_replace_delete:
    '게시글에서 쓰고 있는 태그라 바로 삭제할 수 없어요. 그 게시글을 옮길 태그를 골라주세요.',
  dialog_dropdown_tag_select: '태그 선택하기',
  toast_error_select_tag_first: '태그를 선택해주세요.',

  // Post
  toast_error_deleted_post: '삭제된 게시글이에요.',
  tooltip_text_notify_chat: '알림을 받고 있어요',
  tooltip_text_not_notify_chat: '알림이 꺼져 있어요',
  button_text_solve_complete: '해결됐어요',

  // Comments
  dialog_delete_chat_title: '댓글을 삭제할까요?',
  dialog_delete_chat_content: '삭제한 댓글은 되돌릴 수 없어요.',
  dialog_content_delete_chat_all: '삭제한 댓글은 되돌릴 수 없어요. 쓴 지 10분이 지난 댓글은 삭제해도 흔적이 남아요.',
  F040_010_toast_copied: '내용을 복사했어요.',
  message_pattern_text_read_here: '여기까지 읽었어요',
  text_input_placeholder_chat: '어떤 생각을 하고 있나요?',

  // Chatrooms of a feedback post
  banner_text_real_feedback_1to1: '관리자와 실명으로 1:1 대화를 시작해보세요.',
  banner_text_anonymous_feedback_1to1: '관리자와 익명으로 1:1 대화를 나눌 수 있어요. 관리자는 내 실명을 알 수 없어요.',
  feedback_title_cant_read: '볼 수 있는 권한이 없어요.',
  feedback_content_cant_read: '작성자에게 문의해주세요.',
  banner_text_real_feedback: '참여자들이 실명으로 답해요.',
  banner_text_anonymous_feedback: '참여자들이 익명으로 답해요.',
  local_navigation_text_feedbackroom: '대화방',
  dialog_content_make_feedback_first: '참여자에게 먼저 말을 걸어보세요.',
  blank_text_feedback: '아직 답변이 없어요',
  titleBar_make_feedback_first: '대화방 만들기',
  E030_031_text_items_per_page: '개씩 보기',
  toast_warning_select_participant_feedback: '대화방을 만들 참여자를 선택해주세요.',
};
