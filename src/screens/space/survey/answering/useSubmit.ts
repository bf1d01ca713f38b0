import { Keyboard } from 'react-native';

import { ApiModule } from '../../../../api';
import { t } from '../../../../i18n';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { useSendOnce } from '../../../../services/loading/useSendOnce';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { orTell, tell } from '../../../../services/overlays/tell';
import { useUnsent } from '../../../../services/unsent';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { SurveyNewResponseDto } from '../../../../wire/records/surveys';
import { noteAnswered } from '../list/useSurveys';
import { askBefore } from '../parts/askBefore';
import { type Entries, isWhole } from './entries';

/** Sends the answers to a survey, once they are complete and the person is sure. */
export function useSubmit({ id, index, questions }: SurveyNewResponseDto, entries: Entries) {
  const isActive = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.isActive;
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id ?? 0;
  const { run, isBusy } = useOneAtATime();
  const sendOnce = useSendOnce<boolean>();
  const close = useUnsent(entries.length > 0);

  const send = async () => {
    const post = async () => {
      await ApiModule.Survey.POST_surveys_answer(id, { answers: [...entries] });
      return true;
    };
    const findArrived = async () => {
      const { answers, submitTime } = (await ApiModule.Survey.GET_answers(id, { userId })).data;
      return answers.length > 0 || submitTime ? true : null;
    };
    if (!(await orTell(sendOnce(post, findArrived)))) return;
    noteAnswered(id);
    const message = `#${index} ${t('F010_020_toast_submit_complete')}`;
    RootViewManager.showToastAlert({ message, target: 'bottomTab' });
    close();
  };
  const submit = () => {
    Keyboard.dismiss();
    if (!isActive) return tell('inactiveClass_toast_inactive', 'warning');
    if (!isWhole(questions, entries)) return tell('F010_020_toast_enterRequiredFields');
    return askBefore(() => void run(send), 'F010_020_alert_message_submit', 'F010_020_alert_button_submitConfirm');
  };
  return { submit, isSending: isBusy };
}
