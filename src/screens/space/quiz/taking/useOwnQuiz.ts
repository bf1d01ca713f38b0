import { useEffect, useEffectEvent } from 'react';

import { isOutage } from '../../../../api/failures';
import { useBackgroundSource } from '../../../../services/loading/useSource';
import { contentIdOf, type ContentTarget } from '../../../../services/navigation/routes';
import { useReplace } from '../../../../services/navigation/useLeave';
import { tell } from '../../../../services/overlays/tell';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { ContentDetailQuizDto } from '../../../../wire/records/contentDetails';
import type { QuizAnswerSubmitReadDto } from '../../../../wire/records/quizzes';
import { findResult } from '../findResult';
import { loadQuiz, useRefusedQuiz } from '../loadQuiz';

export interface OwnQuiz {
  content: ContentDetailQuizDto;
  /** Of a quiz that is done and keeps its scores to itself. */
  result?: QuizAnswerSubmitReadDto | null;
}

/** Only the service's word hides a quiz. */
const isHidden = ({ isVisibleForParticipants }: ContentDetailQuizDto) => isVisibleForParticipants === false;

/** Another screen shows the result. */
const isElsewhere = ({ isComplete, quiz }: ContentDetailQuizDto) => isComplete && quiz.showScoreAfterFinish;

const isHere = (content: ContentDetailQuizDto) => !isHidden(content) && !isElsewhere(content);

/** The quiz that a member is to take, or has taken. What isn't for this screen leaves it or takes its place. */
export function useOwnQuiz(target: ContentTarget) {
  const spaceId = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.id;
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id;
  const id = contentIdOf(target);
  const { close, onFailure } = useRefusedQuiz();
  const replace = useReplace();

  const source = useBackgroundSource<OwnQuiz>({
    of: spaceId && userId ? [spaceId, id] : null,
    load: async () => {
      const content = await loadQuiz(spaceId ?? 0, id);
      const { isComplete, quiz } = content;
      if (isHidden(content) || !isComplete || quiz.showScoreAfterFinish) return { content };
      return { content, result: await findResult(quiz.id, userId ?? 0) };
    },
    onAnswer: ({ content }, isQuiet) => {
      // Whoever comes back to the app finds the new quiz, without their answers to the old one.
      const isEdited = isQuiet && source.data && source.data.content.quiz.version !== content.quiz.version;
      if (isEdited && isHere(content)) tell('F050_040_dialog_title_edited', 'warning');
    },
    onFailure: (error, isQuiet) => {
      onFailure(error);
      // Where nothing stands yet, the screen itself says so.
      if (isOutage(error) && source.data && !isQuiet) tell('total_alert_serverError', 'error');
    },
  });
  const { data } = source;
  const leave = useEffectEvent((content: ContentDetailQuizDto) => {
    if (isHidden(content)) close('F050_040_dialog_title_hidden');
    else if (isElsewhere(content)) replace('SpaceCourseworkQuizResultScreen', { contentId: id, authorId: userId ?? 0 });
  });
  // Not before the questions have gone: they would ask whether to give up answers that nobody takes any more.
  useEffect(() => {
    if (data) leave(data.content);
  }, [data]);
  return { ...source, data: data && isHere(data.content) ? data : undefined };
}
