import type { Language, TopicEnum } from '../src/wire/accounts';
import type { AttachmentType } from '../src/wire/contents';
import type { NotificationSettingType } from '../src/wire/notifications';
import type { InstituteMemberRoleType, InstitutePlan, InstituteType } from '../src/wire/organisations';
import type { PostType } from '../src/wire/posts';
import type { AttachmentDto } from '../src/wire/records/attachments';
import type { AnonymousNickname } from '../src/wire/records/authors';
import type { CategoryResponseDto } from '../src/wire/records/categories';
import type { ZoomSettingDto } from '../src/wire/records/contentBodies';
import type { ContentAttachmentResponseDto } from '../src/wire/records/contentDetails';
import type { NotificationCenterTarget } from '../src/wire/records/notifications';
import type { QuizQuestionDto } from '../src/wire/records/quizzes';
import type { QuillDeltaText } from '../src/wire/records/richText';
import type { RoleResponseDto } from '../src/wire/records/roles';
import type { ShortcutDto } from '../src/wire/records/shortcuts';
import type { CourseTranslationResponse } from '../src/wire/records/spaces';
import type { SurveyNewAnswerDto } from '../src/wire/records/surveyAnswers';
import type { SurveyNewQuestionResponseDto } from '../src/wire/records/surveys';
import type { TranslationDto } from '../src/wire/records/translations';
import type { VideoV2CreateDto } from '../src/wire/records/videos';
import type {
  CoursePlan,
  FeedbackPermission,
  Permission,
  Status,
  SurveyStatus,
  SurveyViewPermission,
} from '../src/wire/spaces';
import type { NoticeKind } from './school/noticeKinds';

export interface Account {
  id: number;
  /** The person's id at the sign-in server. */
  uuid: string;
  email?: string;
  language: Language;
  isInactive: boolean;
  profile?: { firstName: string; lastName: string; pictureUrl: string; message?: string };
  agreements: { topic: TopicEnum; version: number; createdAt: Date }[];
  lastSignInTime?: Date;
  /** The notices that they have switched off. */
  mutedNotices: Set<NotificationSettingType>;
}

/** The profile that a person has inside one organisation. */
export interface InstituteMember {
  id: number;
  userId: number;
  roleType: InstituteMemberRoleType;
  displayName: string;
  pictureUrl: string;
  message: string;
}

export interface Institute {
  id: number;
  alias: string;
  type: InstituteType;
  plan: InstitutePlan;
  /** The code with which its spaces are created. */
  premiumCode: string;
  isCodeActive: boolean;
  isExpired: boolean;
  useCoursework: boolean;
  translations: TranslationDto[];
  logoUrl: string;
  members: InstituteMember[];
}

export interface SpaceMember {
  /** Also the number of the invitation, while the status is WAITING. */
  id: number;
  /** Missing while an address without an account is invited. */
  userId?: number;
  email: string;
  roleId: number;
  isOwner: boolean;
  status: Status;
  hasSeenInvitation: boolean;
  visitedAt?: Date;
  /** Since when their account at the meeting service hosts the space's meetings. */
  hostSince?: Date;
}

export interface Space {
  id: number;
  instituteId: number;
  translations: CourseTranslationResponse[];
  mainLanguage: Language;
  subLanguage: Language | null;
  logoUrl: string;
  plan: CoursePlan;
  isActive: boolean;
  isCocreateActive: boolean;
  isCourseworkActive: boolean;
  roles: RoleResponseDto[];
  entryCodes: { permission: Permission; code: string; isActive: boolean }[];
  /** In their order. */
  tags: CategoryResponseDto[];
  shortcuts: ShortcutDto[];
  /** The parts of its coursework, in their order. */
  sections: { id: number; title: string }[];
  members: SpaceMember[];
  lastPostIndex: number;
}

/** A comment of a post, or a message of a room. */
export interface Chat {
  id: number;
  authorId: number;
  /** Set when it was written anonymously. */
  nickname: AnonymousNickname | null;
  content: QuillDeltaText;
  attachments: (AttachmentDto & { type?: AttachmentType })[];
  /** Ids of those who like it, or clap for it. */
  likes: number[];
  /** Ids of those who wonder about it: only comments of contents are marked so. */
  curiousBy: number[];
  replyToId: number | null;
  createdAt: Date;
  updatedAt: Date;
  deletedAt: Date | null;
  isDeletedByAdmin: boolean;
}

interface Thread {
  /** Oldest first. */
  chats: Chat[];
  /** The newest comment that each person has seen. */
  seen: Map<number, number>;
}

/** Where one participant talks with those who answer a feedback post. */
export interface Room extends Thread {
  id: number;
  initiatorId: number;
}

export type Reaction = 'clap' | 'curious' | 'interest';

export interface Post extends Thread {
  id: number;
  spaceId: number;
  /** Its number within the space. */
  index: number;
  type: PostType;
  title: string | null;
  content: QuillDeltaText;
  tagIds: number[];
  attachments: AttachmentDto[];
  videos: VideoV2CreateDto[];
  authorId: number;
  nickname: AnonymousNickname | null;
  pinnedAt: Date | null;
  isResolved: boolean;
  isEmergency: boolean;
  isAnonymousFeedback: boolean;
  permission: FeedbackPermission | null;
  rooms: Room[];
  /** Ids of those who reacted so. */
  reactions: Record<Reaction, Set<number>>;
  readers: Set<number>;
  /** Those who want no notices of its comments. */
  mutedBy: Set<number>;
  createdAt: Date;
  updatedAt: Date;
}

export interface Quiz {
  version: number;
  showScoreAfterFinish: boolean;
  scorePerQuestion: number;
  questions: QuizQuestionDto[];
  /** By user: the options that they chose for each question. */
  submissions: Map<number, { chosen: Map<number, number[]>; completedAt: Date }>;
}

export interface Video {
  hasUserProgress: boolean;
  isSpeedRestricted: boolean;
  /** Seconds; 0 while it is being prepared. */
  duration: number;
  link: string | null;
  /** By user: the seconds that they have reached. */
  reached: Map<number, number>;
}

/** The kinds that a phone can write. */
export type WrittenKind = 'NOTE' | 'URL' | 'ZOOM_EXTERNAL';

/** A piece of a space's coursework; the service also calls it a lecture. */
export interface Content extends Thread {
  id: number;
  spaceId: number;
  sectionId: number;
  /** With a `video` or a `quiz` it is of that kind. */
  writtenAs: WrittenKind;
  title: string;
  description: QuillDeltaText;
  lecturerId: number;
  /** The planned start; without one it is open at once and for ever. */
  reservedAt: Date | null;
  /** Minutes from the start to the end. */
  duration: number | null;
  startedAt: Date | null;
  isNotificationEnabled: boolean;
  isVisibleForParticipants: boolean;
  attachments: ContentAttachmentResponseDto[];
  urls: string[];
  meeting: ZoomSettingDto;
  video?: Video;
  quiz?: Quiz;
  pinnedChatId: number | null;
  /** By user: when they first opened it. */
  hits: Map<number, Date>;
  createdAt: Date;
  updatedAt: Date;
}

export interface Survey {
  id: number;
  spaceId: number;
  /** Its number within the space, from the day it is published. */
  index: number | null;
  status: SurveyStatus;
  title: string;
  content: string;
  attachments: AttachmentDto[];
  isAnonymous: boolean;
  permission: SurveyViewPermission;
  authorId: number;
  questions: SurveyNewQuestionResponseDto[];
  /** By user. */
  submissions: Map<number, { answers: SurveyNewAnswerDto[]; submittedAt: Date }>;
  openedAt: Date | null;
  closedAt: Date | null;
  updatedAt: Date;
}

/** What somebody is told of another's act. */
export interface Notice {
  id: number;
  /** To whom it goes. */
  userId: number;
  kind: NoticeKind;
  who: string;
  spaceId: number;
  /** The beginning of what was written. */
  text: string;
  target: NotificationCenterTarget;
  isRead: boolean;
  createdAt: Date;
}

/** All that one world remembers. */
export interface State {
  accounts: Account[];
  salts: Map<string, string>;
  /** The space-creation codes that people have entered. */
  premiumCodes: { id: number; userId: number; instituteId: number; code: string }[];
  institutes: Institute[];
  spaces: Space[];
  /** Oldest first. */
  posts: Post[];
  /** In the order in which their sections show them. */
  contents: Content[];
  surveys: Survey[];
  /** Oldest first. */
  notices: Notice[];
  lastId: number;
}

/** A number for something new; nothing else in the world has it, whatever its kind. */
export const newId = (state: Pick<State, 'lastId'>) => ++state.lastId;

/** A code that opens something, and nothing else in the world. */
export const newCode = (state: State) => newId(state).toString(36).toUpperCase();
