import { ApiModule } from '../../../api';
import { inBackground, isOutage, isRefusal } from '../../../api/failures';
import type { TextKey } from '../../../i18n';
import { StateAtoms, store } from '../../../state';
import { LectureStatus, LectureType } from '../../../wire/contents';
import { ContentExceptionCode } from '../../../wire/exceptionCodes';
import type { ContentDetailDto } from '../../../wire/records/contentDetails';
import type { MeetingProviderDto } from '../../../wire/records/contentProviders';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import { meetingOf } from '../../meetingOf';
import { openAddress } from '../../openAddress';
import { RootViewManager } from '../../overlays/RootViewManager';
import { Declined, orTell, tell } from '../../overlays/tell';
import { beginNavigation } from '../beginNavigation';
import { navigate, navigateToTab, popTo, QuorvelNavigationRef } from '../QuorvelNavigationModule';
import { contentIdOf, type ContentTarget } from '../routes';
import type { Place } from './enterSpace';

export interface ContentToOpen extends ContentTarget, Place {
  lectureType: LectureType;
  /** The calling screen is inside the space already: the content opens on top of it. */
  isContentItemFlow?: boolean;
}

const VIEWER = 'SpaceCourseworkContentViewerScreen';

const warn = (text: TextKey) => tell(text, 'warning');

const NOT_STARTED = 'toast_message_warning_not_started_content';

/** Whoever is to come back later keeps what has led them here, such as a notification. */
function comeBack(): never {
  warn(NOT_STARTED);
  throw new Declined();
}

function startMeeting(content: ContentDetailDto, { startUrl }: MeetingProviderDto) {
  const { id, status, isNotificationEnabled, isCreatedByInstituteAdmin } = content;
  if (isCreatedByInstituteAdmin) return comeBack();
  if (status === LectureStatus.Ended) return warn('toast_message_warning_ended_content');
  if (status !== LectureStatus.Reserved || !isNotificationEnabled) return openAddress(startUrl);
  const notifyNow = () => void orTell(ApiModule.Lecture.POST_START_LECTURE(id));
  return RootViewManager.showPreZoomStartDialog(startUrl, notifyNow);
}

function joinMeeting({ id, status }: ContentDetailDto, { joinUrl }: MeetingProviderDto) {
  if (status === LectureStatus.Ended) return warn('toast_message_warning_ended_content');
  if (status === LectureStatus.Reserved) return comeBack();
  inBackground(ApiModule.Lecture.POST_lecture_hit(id));
  return openAddress(joinUrl);
}

/** A content or, where the service refuses it, what there is to say. */
async function detailOf(spaceId: number, contentId: number): Promise<ContentDetailDto | TextKey> {
  try {
    const content = (await ApiModule.Content.GET_content_detail(spaceId, contentId)).data.data;
    return content.deletedAt ? 'toast_message_warning_deleted_content' : content;
  } catch (error) {
    if (isOutage(error)) throw error;
    const isEarly = isRefusal(error, ContentExceptionCode.NotReserved);
    return isEarly ? NOT_STARTED : 'toast_message_warning_deleted_content';
  }
}

/** Opens a meeting, which is held outside the app, so people stay on their screen. Any other content is left to `show`. */
export async function openMeeting(target: ContentToOpen, show: (content: ContentToOpen) => Promise<void>) {
  const isStillWanted = beginNavigation();
  const content = await detailOf(target.spaceId, contentIdOf(target));
  if (!isStillWanted()) return;
  if (content === NOT_STARTED) return comeBack();
  if (typeof content === 'string') return warn(content);

  const meeting = meetingOf(content);
  if (!meeting) return show({ ...target, lectureType: content.contentType });
  const isHost = content.lecturer.id === store.get(StateAtoms.UserAtom.state)?.id;
  await (isHost ? startMeeting(content, meeting) : joinMeeting(content, meeting));
}

/** Shows a content of the open space on a screen of its own. */
export function openContent({ isAdmin }: SpaceSummaryDto, target: ContentToOpen) {
  const { lectureType, isContentItemFlow, contentId, chatCount, currentCursor, onPressContentButtonDirection } = target;
  const params = { contentId, chatCount, currentCursor, onPressContentButtonDirection };
  const quiz = isAdmin ? 'SpaceCourseworkQuizAdminDashboardScreen' : 'SpaceCourseworkQuizTakingScreen';
  const route = lectureType === LectureType.Quiz ? quiz : VIEWER;
  // A neighbour takes the place of this screen, except that a quiz stays below a content that is opened from it.
  const isOnContent = QuorvelNavigationRef.getCurrentRoute()?.name === VIEWER;
  if (onPressContentButtonDirection && (route === quiz || isOnContent)) return popTo(route, params);
  if (!isContentItemFlow) navigateToTab('global_navigation_bar_my_space');
  if (!isContentItemFlow && route !== quiz) navigateToTab('local_navigation_bar_content');
  navigate(route, params);
}
