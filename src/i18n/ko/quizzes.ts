import type { quizzes as English } from '../en/quizzes';

export const quizzes: Record<keyof typeof English, string> = {
  // Take a quiz
  F050_040_text_no_dead_line_participant: '마감 기한이 없는 퀴즈예요.',
  F050_040_button_start_quiz: '퀴즈 시작하기',
  F050_040_dialog_title_submit: '퀴즈를 제출할까요?',
  F050_040_dialog_content_submit: '제출하면 다시 풀 수 없어요.',
  F050_040_dialog_title_not_completed: '풀지 않은 문항이 있어요',
  F050_040_dialog_content_not_completed: '그래도 제출할까요? 제출하면 다시 풀 수 없어요.',
  F050_040_dialog_title_edited: '퀴즈가 수정됐어요',
  F050_040_dialog_content_edited: '퀴즈가 수정되어 다시 풀어야 해요. "다시 풀기"를 누르면 퀴즈의 첫 화면으로 돌아가요.',
  F050_040_dialog_title_hidden: '퀴즈가 비공개로 바뀌었어요',
  F050_040_dialog_content_hidden: '비공개로 바뀌어 더 이상 풀 수 없는 퀴즈예요.',
  F050_040_dialog_title_deleted: '퀴즈가 삭제됐어요',
  F050_040_dialog_content_deleted: '삭제되어 더 이상 풀 수 없는 퀴즈예요.',
  F050_040_text_all_done: '제출했어요!',
  F050_040_text_solved: '축하해요! 모두 풀었어요.',
  F050_040_text_completed_at: '%{value} 완료',
  F050_040_blank_title_ended: '퀴즈가 종료됐어요',
  F050_040_blank_description_ended: '퀴즈 마감 시간이 지났어요.',
  F050_040_toast_no_content: '찾고 있는 콘텐츠가 없거나 삭제됐어요.',
  F050_040_dialog_title_go_back: '퀴즈를 그만 풀까요?',
  F050_040_dialog_content_go_back: '지금 나가면 고른 답이 저장되지 않아요.',

  // Results
  F050_040_navigation_title_quiz_result: '개인별 결과',
  F050_040_blank_title_not_submitted: '아직 퀴즈를 풀지 않았어요',
  F050_040_blank_description_not_submitted: '참여자에게 퀴즈를 풀어보라고 알려주세요.',
  E030_031_text_video_view_progress_not_started: '아직 시작하지 않았어요.',
  F050_040_text_doing_greate: '잘하고 있어요',
  F050_040_text_golden_time: '지금이 퀴즈 결과를 복습하기 가장 좋은 때예요!',
  F050_040_text_participating_percent: '%{total}명 중 %{current}명의 참여자가 완료했어요.',
};
