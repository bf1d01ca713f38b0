import { ApiModule } from '../../../api';
import { reportMistake } from '../../../api/failures';
import { useRefusedContent } from '../../../components/shared/contents/useRefusedContent';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { tell } from '../../../services/overlays/tell';
import { lastSaved } from '../../../services/spaces/contentList';
import { useAtomValue } from '../../../state';
import { LectureType } from '../../../wire/contents';
import type { ContentDetailDto } from '../../../wire/records/contentDetails';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';

/** The addresses of a video by the height of its picture. */
export type VideoSource = Readonly<Record<string, string>>;

async function loadVideoSource(vimeoId: number): Promise<VideoSource> {
  const { files } = (await ApiModule.Lecture.GET_vimeo(vimeoId)).data;
  return Object.fromEntries(
    files.flatMap(({ height, rendition, link }) => (height ? [[rendition.replace('p', ''), link]] : [])),
  );
}

/** None for what is no video, or one that lies elsewhere; none either when its host gives no answer: the rest can be read. */
async function findVideoSource(content: ContentDetailDto): Promise<VideoSource | undefined> {
  if (content.contentType !== LectureType.VOD || !content.provider.vimeoId) return undefined;
  return loadVideoSource(content.provider.vimeoId).catch((error: unknown) => {
    reportMistake(error);
    return undefined;
  });
}

/** Loads a content. What can't be shown closes the screen and says why. */
export function useContent({ id: spaceId, isActive }: SpaceSummaryDto, contentId: number) {
  const { close, onFailure } = useRefusedContent('toast_message_warning_deleted_content');
  const saved = useAtomValue(lastSaved);
  return useBackgroundSource({
    of: [spaceId, contentId],
    anew: saved?.id === contentId ? saved : null,
    load: async () => {
      const content = (await ApiModule.Content.GET_content_detail(spaceId, contentId)).data.data;
      return { content, videoSource: await findVideoSource(content) };
    },
    onAnswer: ({ videoSource }) => {
      const isUploading = videoSource && Object.keys(videoSource).length === 0;
      if (isUploading) close('F010_010_toast_vod_uploading');
      else if (!isActive) tell('F010_060_toast_inactive_read_only', 'warning');
    },
    onFailure,
  });
}
