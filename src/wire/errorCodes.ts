import { PolicyValue } from './limits';

/** Codes are not unique: where several refusals share one, only the message tells them apart. */
const refusal = (code: string, message: string) => ({ code, message });

export const InstituteInvalidCodeError = refusal('institute-002', 'Invalid code');
export const InstituteInvalidAliasError = refusal('institute-invalid-alias', 'Invalid alias');
export const ExpiredInstituteError = refusal('institute-003', 'Institute is expired');
export const InstituteInactivatedCodeError = refusal('institute-004', 'Code is inactivated by institute admin');
export const VodUpdateError = refusal('vod/already-start', "You can't change VOD options after it started");
export const CourseDeactivateError = refusal('course/fail-deactivate', 'Can not inactivate course due to live session');
export const CategoryNotFound = refusal('category/not-found', 'Category does not exist');
export const NoExistVimeoIdInVideo = refusal('video/no-exist-vimeoId', 'No Exist vimeoId in Video');
export const SectionNotFound = refusal('section/not-found', 'Section does not exist');
export const TooManyUserInvitation = refusal(
  'invitation/too-many-user',
  `You can invite users under ${PolicyValue.SPACE_INVITATION_MAX_SIZE} at once`,
);
export const TooManyInvitationRequest = refusal('invitation/too-many-request', 'You can call this API every 2 seconds');
export const NoExistQuizError = refusal('quiz/no-exist-quizId', 'No Exist quizId in Quiz');
export const SubmittedQuizAnswerError = refusal(
  'quiz/submitted-quiz-answer',
  'The quiz answers have already submitted',
);
export const NoSubmittedQuizAnswerError = refusal('quiz/no-submitted-quiz-answer', 'No answers have been submitted');
export const ExpiredQuizError = refusal('quiz/expired-quiz', 'Quiz is expired');
export const ContentNotFound = refusal('content/not-found', 'Content does not exist');
export const QuizQuestionNotFound = refusal('quiz-question/not-found', 'Quiz question does not exist');
export const QuizQuestionOptionNotFound = refusal(
  'quiz-question-option/not-found',
  'Quiz question option does not exist',
);
export const SingleChoiceQuizAnswerCountExceeded = refusal(
  'quiz-choice-answer/count-exceeded',
  'Single choice quiz answer must have one question.',
);
export const NoPermission = refusal('common/no-permission', 'No permission');
export const NoExistType = refusal('common/no-exist-type', 'No type exists');
export const SpaceNotFound = refusal('space/not-found', 'Space does not exist');
export const ContentUpdateError = refusal('content/update-error', 'Cannot update content');
export const ContentUrlMissingError = refusal('content/missing-url', 'Missing Url.');
export const ContentMainUpdateError = refusal(
  'content/update-error',
  'Content is on air. Cannot update main feature of content.',
);
export const ContentSectionUpdateError = refusal('content/update-error', 'Cannot move content to same section');
export const CannotUpdateQuizHasSubmitters = refusal(
  'quiz/update-error-has-submitters',
  'Cannot be updated if quiz has submitters',
);
export const QuizVersionMismatchedError = refusal('quiz/version-mismatched-error', 'Quiz version must be matched.');
export const QuizHiddenSubmitError = refusal('quiz/hidden-submit-error', 'Quiz is hidden.');
export const ZoomAutoSettingError = refusal(
  'zoom/auto-setting-error',
  'Auto recording option must be "cloud" to use auto vod create.',
);
export const EmailEmptyError = refusal('mail/email-empty-error', 'Email should not be empty');
export const SectionDeleteOthersHiddenContentsError = refusal(
  'section/delete-others-hidden-contents-error',
  'Section contains others hidden contents',
);
export const SectionDeleteOthersContentsError = refusal(
  'section/delete-others-contents-error',
  'Section contains others contents',
);
export const FeedbackNoFileError = refusal('feedback/no-files', 'Feedback does not have any files');
export const FeedbackTimeoutError = refusal(
  'feedback/too-many-files',
  'Feedback contains large files. Try it as /download-attachments-by-email',
);

export const NoRegisteredEmailForInstituteOwner = {
  Code: 'No_Registered_Email_For_InstituteOwner',
  Message: 'No_Registered_Email_For_InstituteOwner',
} as const;
export const NoRegisteredUserViaEmail = {
  Code: 'No_Registered_User_Via_Email',
  Message: 'No_Registered_User_Via_Email',
} as const;
export const DuplicatedContractPeriod = refusal('Duplicated_Contract_Period', 'Duplicated_Contract_Period');
export const LastInstituteOwner = { Code: 'Last_InstituteOwner', Message: 'Last_InstituteOwner' } as const;
export const UnAbleDeleteInstituteOwner = {
  Code: 'UnAble_Delete_InstituteOwner',
  Message: 'Shoud_Be_One_At_Least',
} as const;
export const NoExistInstituteToUser = {
  Code: 'No_Exist_Institute_To_User',
  Message: 'No_Exist_Institute_To_User',
} as const;
export const AITAServerError = { Code: 'AI TA API SERVER ERROR', Message: 'AI_TA_API_SERVER_ERROR' } as const;
export const NoExistData = { Code: 'NoExistData', Message: 'NoExistData' } as const;
