import type { SurveyAnswerType, SurveyStatus, SurveyViewPermission } from '../spaces';
import type { AttachmentDto } from './attachments';
import type { AnonymousNickname, AuthorProfile } from './authors';

export interface ChoiceItemNewResponseDto {
  id: number;
  text: string;
  imageUrl?: string | null;
}

export interface SurveyNewQuestionResponseDto {
  id: number;
  title: string;
  required: boolean;
  answerType: SurveyAnswerType;
  attachments: AttachmentDto[];
  choiceItems: ChoiceItemNewResponseDto[];
}

export interface SurveyNewResponseDto {
  id: number;
  /** The survey's number in its space. */
  index?: number | null;
  status: SurveyStatus;
  title: string;
  content: string;
  attachments: AttachmentDto[];
  isAnonymous: boolean;
  /** Who sees the answers. */
  permission: SurveyViewPermission;
  /** The user has answered. */
  hasAnswer: boolean;
  authorId: number;
  author: (Omit<AuthorProfile, 'pictureUrl'> & { profile: { pictureUrl: string } | null }) | null;
  questions: SurveyNewQuestionResponseDto[];
  openedAt?: string | null;
  updatedAt: string;
  closedAt?: string | null;
}

export interface SurveyNewAnswerResponseDto {
  questionId: number;
  /** Missing in the answer to a choice. */
  textAnswer?: string | null;
  selectItems?: { id: number }[] | null;
  userId: number;
  createdAt: string;
}

/** What one person answered. */
export interface SurveyNewAnswerResultResponseDto {
  answers: SurveyNewAnswerResponseDto[];
  submitTime?: string | null;
}

/** Carries the nickname in an anonymous survey, the user in any other. */
export interface SurveySubmitterDto {
  isSubmit: boolean;
  submitTime?: string | null;
  user?: Omit<AuthorProfile, 'role'> | null;
  nickname?: AnonymousNickname | null;
}

export interface SurveySubmitResponseDto {
  submitter: SurveySubmitterDto[];
  totalSubmitters: number;
  totalParticipants: number;
}
