import type { viewer as English } from '../en/viewer';

export const viewer: Record<keyof typeof English, string> = {
  // Content viewer
  F010_060_toast_inactive_read_only: '종료된 공간에서는 읽기만 할 수 있어요.',
  F010_010_toast_vod_uploading: '동영상을 올리고 있어요!\n곧 볼 수 있어요.',
  F070_010_text_session_is_over: '강의가 끝났어요!',
  F040_010_modal_information_all_blank_title: '참여자가 없어요',
  F040_010_modal_information_all_blank_description: '공간에 참여자가 들어온 뒤에 대시보드를 확인해주세요.',
  F050_040_blank_title_incomplete: '모두 콘텐츠를 완료했어요!',
  F050_040_blank_description_incomplete: '한 명도 빠짐없이 끝냈어요!',
  F050_040_blank_title_complete: '아직 아무도 콘텐츠를 완료하지 않았어요',
  F050_040_blank_description_complete: "'미완료 참여자에게 다시 알리기'를 눌러\n참여자에게 알려주세요.",
  menu_title_ongoing_view: '진행 화면',

  // Comments
  E040_text_new_message: '새 댓글',
  F040_010_toast_can_not_find: '볼 수 없는 댓글이에요.',
  F040_010_text_deleted_message: '삭제된 댓글이에요.',
  F040_010_text_deleted_by_admin: '관리자가 삭제한 댓글이에요.',
  E040_060_toast_message_copied: '댓글을 복사했어요.',
  F040_010_modal_delete_title: '댓글을 삭제할까요?',
  F040_010_modal_delete_confirm: '삭제하기',
  F040_010_toast_switch_anonymous: '관리자는 익명으로 댓글을 쓸 수 없어요.',
  comment_too_long: '댓글이 너무 길어요.',
  comment_named_text: '이 댓글은 내 이름으로 보내져요.',
  F040_010_toast_can_not_edit_anonymous: '실명 댓글은 익명으로 바꿀 수 없어요.',
  F040_010_toast_can_not_edit_real_name: '익명 댓글은 실명으로 바꿀 수 없어요.',
  F040_010_blank_chat_input: '생각을 나눠보세요',
  F010_010_modal_unpin_title: '고정 해제하기',
  F040_010_modal_unpin_description: '댓글 고정을 해제할까요?',
  F040_010_modal_unpin_cancel: '취소',
  F040_010_modal_unpin_confirm: '고정 해제하기',

  // Video
  F040_010_video_session_over_title: '강의가 끝났어요!',
  F040_010_video_toast_restrict_skipping: '처음 볼 때는 건너뛸 수 없어요.',
  F040_010_video_toast_restrict_playback: '처음 볼 때는 재생 속도를 바꿀 수 없어요.',

  // Head of a content
  F050_040_blank_title_session_over: '강의가 끝났어요',
  F050_040_blank_subTitle_session_over:
    '강의가 끝났다고 대화까지 끝낼 필요는 없어요.\n커뮤니티에서 계속 이야기를 나눠보세요!',
  F050_040_blank_button: '커뮤니티로 이동하기',

  // Who has finished
  F040_010_modal_information_progress_in_progress: '수강 중 : %{progress}% 완료',
  F050_040_blank_title_search: '검색 결과가 없어요',
  F050_040_blank_description_search: '다른 검색어를 쓰거나 필터를 바꿔보세요.',
  E030_031_text_total_page_count: '총 %{totalPageCount}페이지',
  F050_040_button_renotify_incomplete: '미완료 참여자에게 다시 알리기',
  F050_040_toast_warning_renotify: '방금 알림을 보냈어요. 잠시 후 다시 시도해주세요.',
  F050_040_toast_success_renotify: '미완료 참여자에게 알림을 보냈어요.',
  F040_010_modal_information_watched: '%{progress}% 읽음',
};
