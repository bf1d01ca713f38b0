import { LectureType } from '../../wire/contents';
import { getUrlParameter, ownPathOf } from '../text/addresses';
import { targetIn, toId, type Target } from './targets';

const contentMarkers = [
  ['vod', LectureType.VOD],
  ['url', LectureType.Url],
  ['note', LectureType.Note],
  ['quiz', LectureType.Quiz],
  ['zoom', LectureType.ZoomExternal],
] as const;

/** The id that stands right behind a word between two slashes. */
function idAfter(word: string, link: string) {
  const parts = link.split('/');
  const at = parts.indexOf(word);
  return at < 0 ? undefined : toId(parts[at + 1]);
}

/** Part of the link that comes back from the meeting service. It opens nothing: the screen that waits for it listens itself. */
export const MEETING_CONSENT = 'zoom?zoomOAuthSuccess=';

/** Reads the address of a page of the service, also behind the app's own scheme. */
export function readLink(address: string): Target | undefined {
  const link = ownPathOf(address);
  if (link === undefined || link.includes(MEETING_CONSENT)) return undefined;
  if (link.startsWith('/main/search?entryCode='))
    return { to: 'entryCode', code: getUrlParameter('entryCode', link) ?? '' };

  const [marker, lectureType] = contentMarkers.find(([word]) => idAfter(word, link)) ?? [];
  const roomId = getUrlParameter('roomId', link);
  const ids = {
    spaceId: (marker && idAfter('content', link)) ?? idAfter('course', link),
    surveyId: idAfter('published', link) ?? idAfter('drafts', link),
    contentId: marker && idAfter(marker, link),
    postIndex: idAfter('community', roomId ? link.replace(/\?.*/, '') : link),
    roomId,
  };
  return targetIn(ids, lectureType);
}
