export const quizzes = {
  // Take a quiz
  F050_040_text_no_dead_line_participant: 'There is no deadline for the quiz.',
  F050_040_button_start_quiz: 'Start Quiz',
  F050_040_dialog_title_submit: 'Are you sure you want to submit the quiz?',
  F050_040_dialog_content_submit: "You won't be able to retake the quiz once you submit.",
  F050_040_dialog_title_not_completed: "You haven't solved all of the questions",
  F050_040_dialog_content_not_completed:
    'Are you sure you want to submit? After submitting the quiz, you will not be able to retake the quiz.',
  F050_040_dialog_title_edited: 'The quiz has been edited',
  F050_040_dialog_content_edited:
    'You must retake the quiz because it has been edited. Press the "Retake" button to return to the first screen of the quiz.',
  F050_040_dialog_title_hidden: 'The quiz has been set to private.',
  F050_040_dialog_content_hidden: 'The quiz has been set to private and is no longer available.',
  F050_040_dialog_title_deleted: 'The quiz has been deleted',
  F050_040_dialog_content_deleted: 'The quiz has been deleted and is no longer available.',
  F050_040_text_all_done: 'Submitted!',
  F050_040_text_solved: 'Congratulations! You finished.',
  F050_040_text_completed_at: 'Completed %{value}',
  F050_040_blank_title_ended: 'Quiz has ended',
  F050_040_blank_description_ended: 'Quiz deadline has passed.',
  F050_040_toast_no_content: 'The content you are looking for does not exist, or may have been deleted.',
  F050_040_dialog_title_go_back: 'Leave the quiz?',
  F050_040_dialog_content_go_back: 'Your answers will not be saved if you leave now.',

  // Results
  F050_040_navigation_title_quiz_result: 'Individual Results',
  F050_040_blank_title_not_submitted: 'Quiz is incomplete',
  F050_040_blank_description_not_submitted: 'Encourage participants to complete it.',
  E030_031_text_video_view_progress_not_started: 'Not yet started.',
  F050_040_text_doing_greate: 'You’re doing great',
  F050_040_text_golden_time: 'Now is the perfect time to review your quiz results!',
  F050_040_text_participating_percent: '%{current} of %{total} participants completed',
} as const;
