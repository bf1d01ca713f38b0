import { FileHelper } from '../../../../services/files/FileHelper';
import type { ContentDescriptionInput } from '../../../../services/navigation/routes';
import { withoutWords } from '../../../../services/text/addresses';
import { editRichText } from '../../../../services/text/editRichText';
import { getDataFromQuill } from '../../../../services/text/richText';
import { AttachmentType, AutoRecordingType, LectureType } from '../../../../wire/contents';
import type { ContentAttachmentDto } from '../../../../wire/records/contentBodies';
import type { Draft } from './draft';
import { periodOf } from './schedule';

/** A text that was left alone goes back as it came, with its formulas, its code and its videos. */
function richTextOf({ text, stored }: ContentDescriptionInput) {
  if (stored !== undefined && getDataFromQuill(stored).plainTexts === text) return stored;
  return text && editRichText(stored ?? '', text);
}

async function store(files: ContentDescriptionInput['images'], type: AttachmentType): Promise<ContentAttachmentDto[]> {
  const stored = await FileHelper.uploadAttachments(files);
  return stored.map(({ url, size }) => ({ type, url, size }));
}

/** What the service is told of a draft. Rejects when one of its files can't be stored. */
export async function contentBody(draft: Draft, kind: LectureType) {
  const { title, link, moreLinks, description, sectionId, isNotified } = draft;
  const { waitingRoom, muteUponEntry, autoRecording } = draft;
  const isMeeting = kind === LectureType.ZoomExternal;
  const attachments = await Promise.all([
    store(description?.images ?? [], AttachmentType.Image),
    store(description?.documents ?? [], AttachmentType.File),
  ]);
  // Of a meeting whose settings didn't come, none is sent.
  const { autoCreateVod = autoRecording && autoRecording === AutoRecordingType.cloud } = draft;
  return {
    title,
    description: description ? richTextOf(description) : '',
    sectionId,
    isNotificationEnabled: isNotified,
    ...(kind === LectureType.Url && link && { urls: [withoutWords(link), ...moreLinks] }),
    ...(isMeeting && { settings: { waitingRoom, muteUponEntry, autoRecording, autoCreateVod } }),
    ...(attachments.flat().length > 0 && { attachments: attachments.flat() }),
    ...periodOf(draft, isMeeting),
  };
}
