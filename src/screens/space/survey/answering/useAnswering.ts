import { useCallback } from 'react';
import { Keyboard } from 'react-native';

import { refusalOf, reportMistake } from '../../../../api/failures';
import { t } from '../../../../i18n';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { ask } from '../../../../services/overlays/ask';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { orTell, tell } from '../../../../services/overlays/tell';
import { useUnsent } from '../../../../services/writing/unsent';
import { createRefused, useGivenBack } from '../../../../services/writing/useGivenBack';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { SurveyNewQuestionResponseDto, SurveyNewResponseDto } from '../../../../wire/records/surveys';
import { SurveyStatus } from '../../../../wire/spaces';
import { noteAnswered } from '../list/useSurveys';
import { hasStatus } from '../parts/changeStatus';
import { choose, type Entries, isWhole, withEntry } from './entries';
import { useSubmission } from './useSubmission';

const refusedAnswers = createRefused<Entries>();

/** A survey that refuses answers may have ended by now, or be gone. */
async function excuseFor(sending: Promise<unknown>, surveyId: number) {
  const refusal = await sending.then(() => undefined, refusalOf);
  const isOpen = refusal && (await hasStatus(surveyId, SurveyStatus.Proceeding).catch(reportMistake));
  return isOpen === false ? 'survey_is_over' : undefined;
}

/** What somebody answers to a survey. It is sent once it is complete and the person is sure. */
export function useAnswering({ id, index, questions, hasAnswer }: SurveyNewResponseDto) {
  const {
    form: entries,
    setForm: setEntries,
    formByNow,
    giveBack,
    key,
  } = useGivenBack<Entries>(refusedAnswers(`survey ${id}`), []);
  const isActive = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.isActive;
  const { run, isBusy } = useOneAtATime();
  const submitEntries = useSubmission(id);
  const close = useUnsent(entries.length > 0 && !isBusy && !hasAnswer);

  const send = async () => {
    const given = formByNow();
    const sending = submitEntries(given);
    if (!(await orTell(sending, await excuseFor(sending, id)))) return giveBack();
    noteAnswered(id);
    const doesCount = await sending;
    if (doesCount) {
      const message = `#${index} ${t('F010_020_toast_submit_complete')}`;
      RootViewManager.showToastAlert({ message });
    } else tell('first_answers_count', 'warning');
    return close();
  };
  const submit = async () => {
    Keyboard.dismiss();
    if (!isActive) return tell('inactiveClass_toast_inactive', 'warning');
    if (!isWhole(questions, entries)) return tell('F010_020_toast_enterRequiredFields');
    const question = { text: 'F010_020_alert_message_submit', action: 'F010_020_alert_button_submitConfirm' } as const;
    if (await ask(question)) await run(send);
  };
  return {
    entries,
    key,
    write: useCallback(
      ({ id: questionId }: SurveyNewQuestionResponseDto, textAnswer: string) =>
        setEntries((all) => withEntry(all, { questionId, textAnswer })),
      [setEntries],
    ),
    pick: useCallback(
      (question: SurveyNewQuestionResponseDto, choice: number) => setEntries((all) => choose(all, question, choice)),
      [setEntries],
    ),
    submit,
    isSending: isBusy,
  };
}
