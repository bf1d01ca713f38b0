import { ApiModule } from '../../../api';
import { NoAnswer } from '../../../api/failures';
import { useRefusedContent } from '../../../components/shared/contents/useRefusedContent';
import { useBackgroundSource } from '../../../services/loading/useSource';
import { StateAtoms, useAtomValue } from '../../../state';
import { LectureType } from '../../../wire/contents';
import type { ContentDetailQuizDto } from '../../../wire/records/contentDetails';

export async function loadQuiz(spaceId: number, contentId: number): Promise<ContentDetailQuizDto> {
  const { data: content } = (await ApiModule.Content.GET_content_detail(spaceId, contentId)).data;
  if (content.contentType !== LectureType.Quiz || !Array.isArray(content.quiz?.questions))
    throw new NoAnswer(`Content ${contentId} holds no quiz`);
  return content;
}

/** Closes the screen over a quiz that can't be shown. */
export const useRefusedQuiz = () => useRefusedContent('F050_040_toast_no_content');

/** What a screen shows of a quiz in the open space. */
export function useQuizSource<T extends object>(of: number[], load: (spaceId: number) => Promise<T>) {
  const spaceId = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.id;
  const { onFailure } = useRefusedQuiz();
  return useBackgroundSource({ of: spaceId ? [spaceId, ...of] : null, load: () => load(spaceId ?? 0), onFailure });
}
