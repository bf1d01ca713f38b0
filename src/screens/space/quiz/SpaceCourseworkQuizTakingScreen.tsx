import { useState } from 'react';

import { Page } from '../../../components/LightDesign';
import { ContentBar } from '../../../components/shared/contents/ContentBar';
import { ContentSkeleton } from '../../../components/shared/contents/ContentSkeleton';
import { MissingPage } from '../../../components/shared/pages/MissingPage';
import type { RouteProps } from '../../../services/navigation/routes';
import { useNeighbours } from '../../../services/spaces/useNeighbours';
import { StateAtoms, useAtomValue } from '../../../state';
import { LectureStatus } from '../../../wire/contents';
import type { ContentDetailQuizDto } from '../../../wire/records/contentDetails';
import type { QuizAnswerSubmitReadDto } from '../../../wire/records/quizzes';
import { Attempt } from './taking/Attempt';
import { Completion, QuizEnded } from './taking/Completion';
import { useOwnQuiz } from './taking/useOwnQuiz';

/** Where a member takes a quiz, once. */
export function SpaceCourseworkQuizTakingScreen({ route: { params } }: RouteProps<'SpaceCourseworkQuizTakingScreen'>) {
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  const { is, data, reload } = useOwnQuiz(params);
  const steps = useNeighbours(data?.content.id);
  const [sent, setSent] = useState<{ version: number; result: QuizAnswerSubmitReadDto }>();
  /** The quiz as it was when it took no answers any more: its author may give more time. */
  const [ended, setEnded] = useState<ContentDetailQuizDto>();

  if (!data) {
    if (is !== 'failed') return <ContentSkeleton.Quiz isAdmin={space?.isAdmin ?? false} />;
    return <MissingPage bar={<ContentBar {...steps} />} of={{ is, reload }} />;
  }
  const { content } = data;
  const { version, showScoreAfterFinish } = content.quiz;
  // Of a quiz that was edited since, nothing counts.
  const result = sent?.version === version ? sent.result : data.result;
  const isClosed = ended === content || content.status !== LectureStatus.OnAir || !space?.isActive;
  return (
    <Page>
      <ContentBar {...steps} />
      {result ? (
        <Completion result={result} showsScore={showScoreAfterFinish} />
      ) : isClosed ? (
        <QuizEnded />
      ) : (
        // Answers hold for one version only.
        <Attempt
          key={version}
          content={content}
          onResult={(submitted) => setSent({ version, result: submitted })}
          onEnded={() => setEnded(content)}
          onRetake={reload}
        />
      )}
    </Page>
  );
}
