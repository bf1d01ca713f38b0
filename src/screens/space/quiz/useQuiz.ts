import { ApiModule } from '../../../api';
import { isOutage, isRefusal, NoAnswer } from '../../../api/failures';
import type { TextKey } from '../../../i18n';
import { useLeave } from '../../../services/navigation/useLeave';
import { tell } from '../../../services/overlays/tell';
import { LectureType } from '../../../wire/contents';
import type { ContentDetailQuizDto } from '../../../wire/records/contentDetails';

export async function loadQuiz(spaceId: number, contentId: number): Promise<ContentDetailQuizDto> {
  const { data: content } = (await ApiModule.Content.GET_content_detail(spaceId, contentId)).data;
  if (content.contentType !== LectureType.Quiz || !Array.isArray(content.quiz?.questions))
    throw new NoAnswer(`Content ${contentId} holds no quiz`);
  return content;
}

/** Closes the screen over a quiz that can't be shown, with a word. An outage says nothing of the quiz: it stays open. */
export function useRefusedQuiz() {
  const leave = useLeave();
  const close = (word: TextKey) => {
    if (leave()) tell(word, 'warning', { target: 'bottomTab' });
  };
  const onFailure = (error: unknown) => {
    if (isRefusal(error, 'content/NOT_RESERVED')) close('toast_message_warning_not_started_content');
    else if (!isOutage(error)) close('F050_040_toast_no_content');
  };
  return { close, onFailure };
}
