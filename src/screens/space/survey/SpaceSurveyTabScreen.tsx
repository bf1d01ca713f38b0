import { useState } from 'react';

import { Blank } from '../../../components/QuorvelDesign';
import { CardTab } from '../../../components/shared/spaces/CardTab';
import { t } from '../../../i18n';
import { StateAtoms, useAtomValue } from '../../../state';
import type { SpaceSummaryDto } from '../../../wire/records/spaces';
import type { SurveyNewResponseDto } from '../../../wire/records/surveys';
import { ListBar } from './list/ListBar';
import { showSurveyMenu } from './list/showSurveyMenu';
import { SurveyCard } from './list/SurveyCard';
import { openSurvey, useNamedSurvey, useSurveys, type SurveyList } from './list/useSurveys';

/** The surveys of a space. */
export function SpaceSurveyTabScreen() {
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  return space && <Surveys key={space.id} space={space} />;
}

function Surveys({ space }: { space: SpaceSummaryDto }) {
  const { isAdmin, isOwner, isCocreateActive } = space;
  const [chosen, setList] = useState<SurveyList>('published');
  // Whoever stops leading the space meanwhile finds no drafts any more, nor a way back from them.
  const list = isAdmin ? chosen : 'published';
  const { shown, left, reload } = useSurveys(space, list);
  useNamedSurvey(space);
  const open = (survey: SurveyNewResponseDto) => openSurvey(space, survey, left);
  const showMenu = (survey: SurveyNewResponseDto) => showSurveyMenu(space, survey, reload);

  return (
    <CardTab
      bar={
        <ListBar
          shown={list}
          onChoose={isAdmin ? setList : undefined}
          left={isAdmin || isCocreateActive ? left : undefined}
        />
      }
      of={shown}
      cards={shown.data ?? []}
      dataKey={list}
      renderCard={(survey) => (
        <SurveyCard survey={survey} onPress={open} onMore={isAdmin || isOwner ? showMenu : undefined} />
      )}
      blank={
        isAdmin ? (
          <Blank subTitle_1={t('blank_subTitle_1_survey_admin')} subTitle_2={t('F010_010_quiz_description')} />
        ) : (
          <Blank subTitle_1={t('blank_subTitle_1_survey_participant')} />
        )
      }
      estimatedItemSize={160}
      room={36}
    />
  );
}
