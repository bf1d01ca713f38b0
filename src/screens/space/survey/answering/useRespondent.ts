import { useState } from 'react';

import { ApiModule } from '../../../../api';
import { animalEmoji, getAnonymousEmoji } from '../../../../pictures/anonymousEmoji';
import { useBackgroundSource } from '../../../../services/loading/useSource';
import { StateAtoms, useAtomValue } from '../../../../state';
import type {
  SurveyNewAnswerResultResponseDto,
  SurveyNewResponseDto,
  SurveySubmitterDto,
} from '../../../../wire/records/surveys';

function pictureOf({ user, nickname }: SurveySubmitterDto) {
  if (user?.isDeletedUser || user?.isInactiveUser) return 'deleted';
  return nickname ? getAnonymousEmoji(nickname) : user?.pictureUrl;
}

/** Anybody: who answers anonymously has no nickname yet. */
function drawAnimal() {
  const animals = [...animalEmoji.values()];
  return animals[Math.floor(Math.random() * animals.length)];
}

/** Who answers a survey, and what they have answered so far. Nobody answers a draft. */
export function useRespondent(
  survey: SurveyNewResponseDto,
  submitter: SurveySubmitterDto | undefined,
  isAdmin: boolean,
) {
  const user = useAtomValue(StateAtoms.UserAtom.state);
  const [animal] = useState(drawAnimal);
  const { user: member, nickname } = submitter ?? {};
  const userId = isAdmin ? member?.id : user?.id;
  const of = isAdmin && nickname ? { nicknameId: nickname.id } : userId === undefined ? null : { userId };

  const answers = useBackgroundSource<SurveyNewAnswerResultResponseDto>({
    of: of && [survey.id, ...Object.entries(of).flat()],
    load: async (signal) => (await ApiModule.Survey.GET_answers(survey.id, of ?? {}, { signal })).data,
  });
  const own = survey.isAnonymous ? animal : user?.profile?.pictureUrl;
  return { answers, picture: submitter ? pictureOf(submitter) : isAdmin ? undefined : own };
}
