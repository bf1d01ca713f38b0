import { meetingOf } from '../../../../services/meetingOf';
import type { ContentDescriptionInput } from '../../../../services/navigation/routes';
import { getDataFromQuill } from '../../../../services/text/richText';
import { AttachmentType, AutoRecordingType } from '../../../../wire/contents';
import type { ZoomSettingDto } from '../../../../wire/records/contentBodies';
import type { ContentAttachmentResponseDto, ContentDetailDto } from '../../../../wire/records/contentDetails';

/** How a meeting is held. */
type MeetingSettings = Pick<ZoomSettingDto, 'waitingRoom' | 'muteUponEntry' | 'autoRecording' | 'autoCreateVod'>;

/** A content while it is written. */
export interface Draft extends MeetingSettings {
  /** Missing until it is created. */
  id?: number;
  title: string;
  link: string;
  /** Further ones, which only the web can write. */
  moreLinks: string[];
  description?: ContentDescriptionInput;
  sectionId: number;
  isNotified: boolean;
  isScheduled: boolean;
  start: Date;
  /** Missing when the content has a start and no deadline. */
  end?: Date;
  /** Minutes of a meeting. */
  duration?: number;
  /** Minutes that the content has without a start: as long as it gets none, they stay. */
  bareDuration?: number;
}

/** What every part of the editor is given. */
export interface Editing {
  draft: Draft;
  edit: (changed: Partial<Draft>) => void;
}

export const newDraft = (sectionId: number, now: Date): Draft => ({
  title: '',
  link: '',
  moreLinks: [],
  sectionId,
  isNotified: true,
  isScheduled: false,
  start: now,
  end: now,
  duration: 30,
  waitingRoom: false,
  muteUponEntry: false,
  autoRecording: AutoRecordingType.none,
});

function descriptionOf({ description, attachments }: ContentDetailDto): ContentDescriptionInput | undefined {
  const files = attachments ?? [];
  if (!description && files.length === 0) return undefined;
  const isImage = ({ type }: ContentAttachmentResponseDto) => type === AttachmentType.Image;
  return {
    text: getDataFromQuill(description).plainTexts,
    images: files.filter(isImage),
    documents: files.filter((file) => !isImage(file)),
    stored: description,
  };
}

const toDate = (text: string | null | undefined) => (text ? new Date(text) : undefined);

/** What there is to edit of a content. It gets no start, no end and no length that it doesn't have. */
export function draftOf(content: ContentDetailDto, shownSectionId: number, now: Date): Draft {
  const { id, title, urls, sectionId, isNotificationEnabled, reservedAt, expiredAt, duration } = content;
  const empty = newDraft(sectionId || shownSectionId, now);
  const start = toDate(reservedAt);
  const { waitingRoom, muteUponEntry, autoRecording, autoCreateVod } = meetingOf(content) ?? {};
  return {
    ...empty,
    id,
    title: title ?? '',
    link: urls?.[0] ?? '',
    moreLinks: urls?.slice(1) ?? [],
    description: descriptionOf(content),
    isNotified: isNotificationEnabled,
    isScheduled: start !== undefined,
    start: start ?? now,
    end: toDate(expiredAt) ?? (start ? undefined : now),
    duration: duration || (start ? undefined : empty.duration),
    bareDuration: (!start && duration) || undefined,
    waitingRoom,
    muteUponEntry,
    autoRecording,
    autoCreateVod,
  };
}
