import type { controls as English } from '../en/controls';

/** What a screen reader says of controls without a text. */
export const controls: Record<keyof typeof English, string> = {
  name_attach: '첨부',
  name_back: '뒤로',
  name_bell: '댓글 알림',
  name_close: '닫기',
  name_clear_text: '입력 내용 지우기',
  name_like: '좋아요',
  name_loading: '불러오는 중',
  name_on_desktop: 'PC에서',
  name_on_phone: '휴대폰에서',
  name_more: '더보기',
  name_new: '새 소식',
  name_options: '게시글 설정',
  name_remove: '%{name} 삭제',
  name_search: '검색',
  name_show_password: '비밀번호 표시',
  name_hide_password: '비밀번호 숨기기',
  name_next: '다음',
  name_previous: '이전',
  name_save_picture: '사진 저장',
  name_page: '쪽',
  name_picture: '사진 %{count}장 중 %{number}번째',
  name_space_logo: '공간 로고',
  name_support_chat: '상담 채팅',
  name_to_end: '맨 아래로',
};
