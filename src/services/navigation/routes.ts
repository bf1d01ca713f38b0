import type { LectureType } from '../../wire/contents';
import type { CategoryDto, CategoryResponseDto } from '../../wire/records/categories';
import type { ContentAttachmentResponseDto, ContentDetailQuizDto } from '../../wire/records/contentDetails';
import type { CheckEntryCodeResponseDto } from '../../wire/records/entryCodes';
import type { FeedbackMemberResponseDto, FeedbackRoomPreview } from '../../wire/records/feedbacks';
import type { InstituteSummaryItemDto } from '../../wire/records/institutes';
import type { PostResponseCommon } from '../../wire/records/posts';
import type { PremiumHistoryItem } from '../../wire/records/premiumHistory';
import type { QuizSubmitterDto } from '../../wire/records/quizzes';
import type { QuillDeltaText } from '../../wire/records/richText';
import type { RoleDto } from '../../wire/records/roles';
import type { SpaceInvitationItem } from '../../wire/records/spaceInvitations';
import type { SurveyNewResponseDto, SurveySubmitterDto } from '../../wire/records/surveys';
import type { UserCourseDto } from '../../wire/records/users';
import type { Permission, SurveyStatus } from '../../wire/spaces';
import type { PickedFile } from '../files/PickedFile';

/** Every route that can be reached by name, with its parameters. */
export type RouteParams = {
  AuthLoginMainScreen: undefined;
  AuthEmailSignInScreen: undefined;
  AuthEmailSignUpScreen: undefined;
  AuthSSOSignInScreen: undefined;
  AuthEmailVerifyScreen: undefined;
  AuthTermsScreen: undefined;
  ProfileInfoAddScreen: undefined;
  AuthResetPasswordCheckEmailScreen: undefined;
  AuthResetPasswordCompleteScreen: { userEmail: string };
  AuthResetPasswordThirdPartyScreen: { userEmail: string; provider: string };

  GlobalNavigationBar: undefined;
  LocalNavigationBar: undefined;

  SpaceCommunityDetailScreen: PostTarget & { roomId?: number };
  SpaceCommunityFeedBackRoomScreen: PostTarget;
  SpaceCommunityFeedbackChatScreen: RoomTarget;
  SpaceCommunityFeedbackMakeRoomScreen: { postId: number };
  SpaceChangeTagScreen: { postData: PostResponseCommon };
  /** The tags chosen before. */
  SpaceTagFilterScreen: readonly CategoryResponseDto[];

  MyPageScreenForEmptyInstituteScreen: undefined;
  MyEditInstituteProfileScreen: undefined;
  MySettingsScreen: undefined;
  MyContactQuorvelScreen: ReportTarget | undefined;
  MySettingsNotificationItemsScreen: undefined;
  MySettingsMarketingInformationScreen: undefined;
  MySettingsPushItemsScreen: undefined;
  MySettingsPolicyItemsScreen: undefined;
  MySettingsLanguageScreen: undefined;
  MySettingsAccountInfoScreen: undefined;
  MySettingsEditMasterProfileScreen: undefined;
  MySettingsCheckPasswordScreen: undefined;
  /** The password as it was typed: it lives here and nowhere else. */
  MySettingsChangePasswordScreen: { email: string; password: string };
  MySettingsDeleteAccountSpaceScreen: {
    ownerInstituteList: InstituteSummaryItemDto[];
    ownerSpaceList: UserCourseDto[];
  };
  MySettingsDeleteAccountScreen: undefined;
  MySettingsDeleteAccountCheckPasswordScreen: undefined;
  MySettingsDeleteAccountReasonScreen: undefined;

  SpaceCourseworkContentEditorScreen: ContentToWrite;
  SpaceCourseworkContentViewerScreen: ContentTarget;
  SpaceCourseworkQuizTakingScreen: ContentTarget;
  SpaceCourseworkQuizResultScreen: QuizResultTarget;
  SpaceCourseworkQuizAdminDashboardScreen: ContentTarget;
  SurveyViewerScreen: SurveyTarget;
  SurveyAdminDashBoardScreen: { surveyData: SurveyNewResponseDto };
  SpaceSettingsActiveScreen: undefined;
  SpaceSettingsAdditionalFeaturesScreen: undefined;
  SpaceSettingsInviteIntroScreen: undefined;
  SpaceSettingsManageBlockMemberScreen: undefined;
  SpaceSettingsMemberInviteScreen: undefined;
  SpaceSettingsModifyRoleScreen: undefined;
  SpaceSettingsParticipantsPermissionScreen: undefined;
  SpaceSettingsShareEntryCodeScreen: { isAdminEntryCode: boolean } | undefined;
  SpaceSettingsZoomExternalScreen: undefined;
  SpaceSettingsMemberManageScreen: undefined;
  SpaceSettingsNameAndLogoScreen: undefined;

  CreateSpaceGateScreen: SpaceToJoin;
  CreateSpaceSelectRoleScreen: SpaceToJoin;
  CreateSpaceSelectPlanScreen: { hasFreeWorkspace: boolean };
  CreateSpaceSelectPlanFullScreenModal: { hasFreeWorkspace: boolean };
  CreateSpaceTypeSpaceCodeScreen: undefined;
  CreateSpaceEditorScreen: NewSpace;
  CreateSpaceCompleteScreen: { spaceId: number; instituteId: number; spaceName: string };
  CreateSpaceTypeNewPremiumCodeScreen: { premiumHistory: PremiumHistoryItem };
  CreateSpaceSelectTypeScreen: undefined;
  CreateSpaceTypeCodeScreen: { defaultEntryCode: string } | undefined;

  MyInstituteListModal: undefined;
  MySpaceListFullScreenModal: undefined;
  SelectContentFullScreenModal: undefined;
  SectionOverallFullScreenModal: undefined;
  TypeDescriptionFullScreenModal: {
    description?: ContentDescriptionInput;
    setDescription: (description: ContentDescriptionInput) => void;
    contentType: LectureType;
  };
  SpaceSurveyStatusFullScreenModal: { setSelectedSurveyStatus?: (status: SurveyStatus) => void } | undefined;
  CreateSpaceTypeCodeFullScreenModal: undefined;
  CreateSpaceSelectTypeFullScreenModal: undefined;
  ShortcutOverallFullScreenModal: undefined;
  HomeSpaceInvitationScreen: { invitationData: SpaceInvitationItem };
  ExplainCourseworkFullScreenModal: undefined;
  EmptyInstituteFullScreenModal: undefined;
  ToastModal: {
    toastProps: {
      type?: 'success' | 'error' | 'warning' | 'normal';
      message: string;
      bottomMargin?: number;
      hasTabBar?: boolean;
    };
  };
  DialogModal: { dialogProps: object };
  ActionSheetModal: { actionSheetProps: object };
};

export type RouteName = keyof RouteParams;

/** A space behind an entry code, and what the code lets people be there. */
export interface SpaceToJoin {
  entryCode: string;
  permission: Permission;
  spaceData: CheckEntryCodeResponseDto['course'];
}

/** The roles and tags that an organisation gives its spaces. */
interface SpacePreset {
  baseAdminRoles?: RoleDto[];
  baseParticipantRoles?: RoleDto[];
  baseCategories?: CategoryDto[];
}

/** Where a new space is to belong: to an organisation whose code is known, or to the user's own free one. */
export type NewSpace = SpacePreset &
  (
    | { isPremium: true; instituteId: number; entryCode?: string }
    /** The free organisation is founded with its first space. */
    | { isPremium?: false; instituteId?: number; isFirstTimeToCreate?: boolean }
  );

/** A post is loaded by its number; until then shows what is known of it. */
interface PostTarget {
  postIndex: number;
  postData?: PostResponseCommon;
  /** The post's space, when the post was opened from the news. */
  isNewsFeedCourseId?: number;
}

/** A room of a feedback post: one's own, a participant's, or one that its first message is going to make. */
export interface RoomTarget extends Partial<PostTarget> {
  postId?: number;
  roomId?: number;
  roomData?: FeedbackRoomPreview;
  /** With whom a new room is opened. */
  initialMemberData?: FeedbackMemberResponseDto;
}

/** A content is opened by its id or, from the buttons of its neighbours, by the cursor that they give. */
export interface ContentTarget {
  contentId?: number;
  chatCount?: number;
  currentCursor?: number;
  onPressContentButtonDirection?: 'next' | 'prev';
}

export const contentIdOf = ({ contentId, currentCursor }: ContentTarget) => contentId ?? currentCursor ?? 0;

/** One member's result. What the caller has at hand already is not loaded again. */
export interface QuizResultTarget {
  contentId: number;
  authorId: number;
  quizData?: ContentDetailQuizDto;
  authorData?: QuizSubmitterDto['user'];
}

/** A survey to answer, a draft, or what somebody has answered. */
export interface SurveyTarget {
  surveyData: SurveyNewResponseDto;
  /** Whose answers to read, for those who lead the space. */
  submitter?: SurveySubmitterDto;
  /** How many free surveys the space may still publish; missing where nobody counts. */
  surveyCount?: number;
}

/** What a message to the support desk is about; without any id it is just a question. */
export interface ReportTarget {
  spaceId?: number;
  postId?: number;
  /** A post or a content. */
  contentId?: number;
  chatId?: number;
  authorId?: number;
  from?: string;
}

/** A new content is of a kind; one that is there also has an id. */
export interface ContentToWrite {
  contentType: LectureType;
  isEditingFlow?: boolean;
  contentId?: number;
  /** The user's account at the meeting service is a paid one. */
  isLicensed?: boolean;
}

/** The description of a content while it is written. */
export interface ContentDescriptionInput {
  text: string;
  /** Just picked, or kept by the service already. */
  images: readonly (PickedFile | ContentAttachmentResponseDto)[];
  documents: readonly (PickedFile | ContentAttachmentResponseDto)[];
  /** As the service keeps it: with all that the text alone doesn't say. */
  stored?: QuillDeltaText;
}

/** The arguments that follow a route's name: its parameters, left out where there are none. */
export type ParamsOf<N extends RouteName> = undefined extends RouteParams[N]
  ? [params?: RouteParams[N]]
  : [params: RouteParams[N]];

/** What a screen gets from the route that shows it. */
export interface RouteProps<N extends RouteName> {
  route: undefined extends RouteParams[N] ? { params?: RouteParams[N] } : { params: RouteParams[N] };
}
