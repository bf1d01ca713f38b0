import { useState } from 'react';
import { Keyboard } from 'react-native';

import { ApiModule } from '../../../../api';
import { refusalOf, reportMistake } from '../../../../api/failures';
import { t } from '../../../../i18n';
import { sendFirst } from '../../../../services/loading/sendOnce';
import { ask } from '../../../../services/overlays/ask';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { answerOrTell, tell } from '../../../../services/overlays/tell';
import { useUnsent } from '../../../../services/writing/unsent';
import { createForms, useFields } from '../../../../services/writing/useForm';
import { useLateAnswer } from '../../../../services/writing/useLateAnswer';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { SurveyNewQuestionResponseDto, SurveyNewResponseDto } from '../../../../wire/records/surveys';
import { SurveyStatus } from '../../../../wire/spaces';
import { noteAnswered } from '../list/useSurveys';
import { hasStatus } from '../parts/changeStatus';
import { choose, type Entries, isGiven, isWhole, withEntry } from './entries';

const blank: { entries: Entries } = { entries: [] };
const forms = createForms<typeof blank>();

/** A survey that refuses answers may have ended by now, or be gone. */
async function excuseFor(sending: Promise<unknown>, surveyId: number) {
  const refusal = await sending.then(() => undefined, refusalOf);
  const isOpen = refusal && (await hasStatus(surveyId, SurveyStatus.Proceeding).catch(reportMistake));
  return isOpen === false ? 'survey_is_over' : undefined;
}

/** What somebody answers to a survey. It is sent once it is complete and the person is sure. */
export function useAnswering(survey: SurveyNewResponseDto, onLateAnswer: () => void) {
  const { id, index, questions, hasAnswer, closedAt } = survey;
  // Once others have arrived from another device, nobody misses these.
  const form = forms(hasAnswer ? 'answered' : `survey ${id}`);
  const { fields, edit, save, isBusy, isUnsent } = useFields(blank, form);
  const { entries } = fields;
  const [isOver, setOver] = useState(Boolean(closedAt));
  const close = useUnsent(isUnsent && !isOver && entries.some(isGiven));
  useLateAnswer(isBusy, onLateAnswer);
  const isActive = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.isActive;
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id;

  const findAnswers = async () => {
    const { data } = await ApiModule.Survey.GET_answers(id, { userId });
    return data.answers.length > 0 || data.submitTime ? data : null;
  };
  const send = async (given: typeof blank) => {
    const post = () => ApiModule.Survey.POST_surveys_answer(id, { answers: [...given.entries] });
    const sending = sendFirst<unknown>(['answers to survey', id, given], post, findAnswers);
    const excuse = await excuseFor(sending, id);
    if (excuse) setOver(true);
    const sent = await answerOrTell(sending, excuse);
    if (!sent) return false;
    noteAnswered(id);
    if (sent.isLate) tell('first_answers_count', 'warning');
    else RootViewManager.showToastAlert({ message: `#${index} ${t('F010_020_toast_submit_complete')}` });
    return given;
  };
  const submit = async () => {
    Keyboard.dismiss();
    if (!isActive) return tell('inactiveClass_toast_inactive', 'warning');
    if (!isWhole(questions, entries)) return tell('F010_020_toast_enterRequiredFields');
    const question = { text: 'F010_020_alert_message_submit', action: 'F010_020_alert_button_submitConfirm' } as const;
    if (await ask(question)) save(send, close);
  };
  return {
    entries,
    write: ({ id: questionId }: SurveyNewQuestionResponseDto, textAnswer: string) =>
      edit((now) => ({ entries: withEntry(now.entries, { questionId, textAnswer }) })),
    pick: (question: SurveyNewQuestionResponseDto, choice: number) =>
      edit((now) => ({ entries: choose(now.entries, question, choice) })),
    submit,
    isSending: isBusy,
  };
}
