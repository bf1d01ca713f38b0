import { ApiModule } from '../../../../api';
import { orDone } from '../../../../api/failures';
import { menuRow, showMenu } from '../../../../components/QuorvelDesign';
import { settings } from '../../../../platform/settings';
import { openPage } from '../../../../services/arrivals/UniversalManager';
import { deviceInfo } from '../../../../services/deviceInfo';
import { ask } from '../../../../services/overlays/ask';
import { orTell, tell } from '../../../../services/overlays/tell';
import { StateAtoms, store } from '../../../../state';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';
import type { SurveyNewResponseDto } from '../../../../wire/records/surveys';
import { CoursePlan, SurveyStatus } from '../../../../wire/spaces';
import { publishSurvey } from '../parts/publishSurvey';

/** Unlike a draft, the list goes by the language of the phone. */
const showPricing = () => openPage(`https://${settings.WEB_DOMAIN}/${deviceInfo.isKorean ? 'ko' : 'en'}/pricing/`);

/** Until the list knows of it, the menu still offers to publish them. */
const beingPublished = new Set<number>();

async function publish({ plan }: SpaceSummaryDto, surveyId: number, reload: () => Promise<unknown>) {
  const isCounted = plan === CoursePlan.Basic;
  const isWanted =
    !isCounted ||
    (await ask({
      title: 'dialog_title_open_survey_free_space',
      text: 'dialog_subTitle_open_survey_free_space',
      action: 'dialog_button_1_open_survey_free_space',
    }));
  if (!isWanted || beingPublished.has(surveyId)) return;
  beingPublished.add(surveyId);
  await publishSurvey(surveyId, showPricing);
  // Also when no answer came: the survey may be open all the same.
  await reload();
  beingPublished.delete(surveyId);
}

async function remove(surveyId: number, reload: () => Promise<unknown>) {
  if (await orTell(orDone(ApiModule.Survey.DELETE_surveys(surveyId)))) tell('F010_020_toast_deleted');
  await reload();
}

/** What can be done with a survey from the list: publish a draft of one's own, and delete what is one's own. */
export function showSurveyMenu(space: SpaceSummaryDto, survey: SurveyNewResponseDto, reload: () => Promise<unknown>) {
  const userId = store.get(StateAtoms.UserAtom.state)?.id;
  const isOpenable = survey.status === SurveyStatus.Writing && survey.authorId === userId && space.isActive;
  const confirmRemoval = async () => {
    if (survey.author?.id !== userId) return tell('F010_020_toast_onlyAuthor');
    const question = { text: 'F010_020_alert_message_delete', action: 'F010_020_alert_message_deleteConfirm' } as const;
    if (await ask(question)) await remove(survey.id, reload);
  };
  const rows = [
    ...(isOpenable ? [menuRow('menu_title_open_survey', 'unlock', () => void publish(space, survey.id, reload))] : []),
    menuRow('menu_title_delete', 'trashBin', () => void confirmRemoval()),
  ];
  showMenu(rows, 'menu_header_title_more');
}
