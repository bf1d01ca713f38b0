import { settings } from '../../../../platform/settings';
import type { ContentReadDto } from '../../../../wire/records/contents';
import { isMeeting } from '../contentFacts';

/** The web address of a content; the app opens it too. */
export function contentLink(spaceId: number, content: Pick<ContentReadDto, 'id' | 'lectureType'>) {
  const kind = isMeeting(content) ? 'zoom' : content.lectureType.toLowerCase();
  return `https://${settings.WEB_DOMAIN}/content/${spaceId}/${kind}/${content.id}`;
}
