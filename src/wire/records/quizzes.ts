import type { QuizQuestionType } from '../contents';
import type { AttachmentDto } from './attachments';
import type { AuthorProfile } from './authors';
import type { QuillDeltaText } from './richText';

export * as IContentQuiz from './quizEdits';

export interface QuizQuestionOptionDto {
  id: number;
  text: QuillDeltaText;
  isCorrect?: boolean;
  order: number;
  attachments?: AttachmentDto[] | null;
}

export interface QuizQuestionDto {
  id: number;
  type: QuizQuestionType;
  /** Counted from 0. */
  order: number;
  text: QuillDeltaText;
  options: QuizQuestionOptionDto[];
  attachments?: AttachmentDto[];
}

export interface QuizDto {
  id: number;
  /** Goes back with the answers, which hold for this version only. */
  version: number;
  /** Members see their score as soon as their answers are in. */
  showScoreAfterFinish: boolean;
  scorePerQuestion: number;
  questions: QuizQuestionDto[];
  attachments?: AttachmentDto[];
}

/** The outcome of a submission. */
export interface QuizAnswerSubmitReadDto {
  score: number;
  totalScore: number;
  completedAt: string;
}

interface QuizAnswerCommon {
  isCorrect: boolean;
}

export interface QuizSingleChoiceAnswer extends QuizAnswerCommon {
  submittedOptionId?: number | null;
  correctOptionId?: number | null;
}

export interface QuizMultipleChoiceAnswer extends QuizAnswerCommon {
  submittedOptionIds?: number[] | null;
  correctOptionIds?: number[] | null;
}

/** One member's result. */
export interface QuizSubmitResultReadDto extends QuizAnswerSubmitReadDto {
  correctAnswerCount: number;
  totalQuestionCount: number;
  /** One for each question, in the order of the questions. */
  answers: (QuizSingleChoiceAnswer | QuizMultipleChoiceAnswer)[];
}

export interface QuizSubmitterDto {
  /** A deleted account has no profile. */
  user: AuthorProfile & { profile: { pictureUrl: string } | null };
  /** Null for a member who has not submitted. */
  score: number | null;
  completedAt?: string | null;
}

export interface QuizAnswerSubmittersReadDto {
  items: QuizSubmitterDto[];
  totalItemCount: number;
  totalSubmitCount: number;
  totalNoSubmitCount: number;
  participantCount: number;
  participantSubmitCount: number;
  participantSubmitPercentage: number;
}
