import { LectureType } from '../../../wire/contents';
import {
  goBack,
  navigate,
  navigateToTab,
  push,
  QuorvelNavigationRef,
  replace,
  sendScreenEvent,
} from '../QuorvelNavigationModule';
import { enterSpace, type Place } from './enterSpace';
import { openContent, openMeeting, type ContentToOpen } from './openContent';

interface SpaceToOpen extends Place {
  /** The user's spaces may have changed since they were loaded. */
  needRefresh?: boolean;
  /** The calling screen closes. */
  needGoBack?: boolean;
}

export function routeSpace({ needRefresh, needGoBack, ...place }: SpaceToOpen) {
  const show = () => {
    if (needGoBack) goBack();
    navigate('LocalNavigationBar');
  };
  return enterSpace(place, show, needRefresh);
}

export const routeSurvey = ({ surveyId, ...place }: Place & { surveyId: number }) =>
  enterSpace(place, () => navigateToTab('local_navigation_bar_survey', { surveyId }), true);

const POST = 'SpaceCommunityDetailScreen';

/** A post opens above the tabs of its space, or in place of another post. */
export const routePost = ({ postIndex, roomId, ...place }: Place & { postIndex: number; roomId?: number }) =>
  enterSpace(place, () => {
    const isOnPost = QuorvelNavigationRef.getCurrentRoute()?.name === POST;
    if (!isOnPost) navigate('LocalNavigationBar');
    sendScreenEvent(POST);
    (isOnPost ? replace : push)(POST, { postIndex, roomId });
  });

const showContent = (target: ContentToOpen) => enterSpace(target, (space) => openContent(space, target));

export const routeContent = (target: ContentToOpen) =>
  target.lectureType === LectureType.ZoomExternal ? openMeeting(target, showContent) : showContent(target);
