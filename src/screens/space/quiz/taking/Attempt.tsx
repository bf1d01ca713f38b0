import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { ApiModule } from '../../../../api';
import { isRefusal } from '../../../../api/failures';
import { t, type TextKey } from '../../../../i18n';
import { sendFirst } from '../../../../services/loading/sendOnce';
import { ask } from '../../../../services/overlays/ask';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { orTell, tell } from '../../../../services/overlays/tell';
import { noteTaken } from '../../../../services/spaces/contentList';
import { showSection } from '../../../../services/spaces/sections';
import { createForms, useForm } from '../../../../services/writing/useForm';
import { useLateAnswer } from '../../../../services/writing/useLateAnswer';
import { StateAtoms, useAtomValue } from '../../../../state';
import {
  ContentNotFound,
  ExpiredQuizError,
  QuizHiddenSubmitError,
  QuizVersionMismatchedError,
} from '../../../../wire/errorCodes';
import type { ContentDetailQuizDto } from '../../../../wire/records/contentDetails';
import type { QuizAnswerSubmitReadDto, QuizQuestionDto } from '../../../../wire/records/quizzes';
import { findResult } from '../findResult';
import { answerWith, type Answers } from './answers';
import { Questions } from './Questions';
import { TitlePage } from './TitlePage';

type Asked = 'go_back' | 'submit' | 'not_completed' | 'edited' | 'hidden' | 'deleted';
const question = (of: Asked, action: TextKey, isDanger = false) => ({
  title: `F050_040_dialog_title_${of}` as const,
  text: `F050_040_dialog_content_${of}` as const,
  action,
  isDanger,
});
const leaveQuiz = question('go_back', 'unsent_leave', true);
const submitAll = question('submit', 'Word_Submit');
const submitSome = question('not_completed', 'Word_Submit');
const edited = question('edited', 'Word_Retake');
const hidden = question('hidden', 'Word_Confirm');
const deleted = question('deleted', 'Word_Confirm');

interface Props {
  content: ContentDetailQuizDto;
  onResult: (result: QuizAnswerSubmitReadDto) => void;
  onEnded: () => void;
  /** Brings the quiz as it is now, for another attempt. */
  onRetake: () => Promise<void>;
}

const blank: { answers: Answers } = { answers: [] };
const attempts = createForms<typeof blank>();
/** What was chosen in quizzes that closed under somebody's hands, such as at their end. */
const interrupted = new Map<object, typeof blank>();

/** Whoever leaves a quiz gives their answers up. From whom it is taken, they find them when it opens once more. */
function useInterruption(place: object, answered: typeof blank, goOnWith: (answered: typeof blank) => void) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const end = useEffectEvent(() => {
    const isStillHere = navigation.getState()?.routes.some((route) => route.key === key);
    if (isStillHere) interrupted.set(place, answered);
  });
  const begin = useEffectEvent(() => {
    const found = interrupted.get(place);
    if (found) goOnWith(found);
    interrupted.delete(place);
  });
  useEffect(() => {
    begin();
    return () => end();
  }, []);
}

/** One try at a quiz, from its title to the moment when its answers have arrived. */
export function Attempt({ content, onResult, onEnded, onRetake }: Props) {
  // Answers hold for one version only.
  const place = attempts(`quiz ${content.id}, ${content.quiz.version}`);
  const { fields, edit, save, isBusy, close } = useForm(blank, place, leaveQuiz);
  useInterruption(place, fields, edit);
  const { answers } = fields;
  const [hasBegun, setBegun] = useState(false);
  useLateAnswer(isBusy, () => void onRetake());
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id ?? 0;
  const { isFocused } = useNavigation();

  const choose = (question: QuizQuestionDto, optionId: number) => {
    // What is on its way can't be changed.
    if (!isBusy) edit((now) => ({ answers: answerWith(now.answers, question, optionId) }));
  };

  const { id, version, questions } = content.quiz;
  const send = ({ answers: given }: typeof blank) =>
    sendFirst<QuizAnswerSubmitReadDto>(
      ['answers to quiz', id, given],
      async () => (await ApiModule.Quiz.POST_quiz_answer(id, { answers: [...given], version })).data.data,
      () => findResult(id, userId),
    );
  const finish = ({ result, isLate }: { result: QuizAnswerSubmitReadDto; isLate: boolean }) => {
    if (isLate) tell('first_answers_count', 'warning');
    noteTaken(content.id, result.score);
    if (isFocused()) showSection(content.sectionId);
    else if (!isLate) {
      const message = `${content.title} ${t('F050_040_text_all_done')}`;
      RootViewManager.showToastAlert({ type: 'complete', message });
    }
    onResult(result);
    return true;
  };
  /** Whoever reads something else by now hears of it in passing, and finds the screen as it has to be. */
  const follow = async (change: typeof edited) => {
    if (!isFocused()) tell(change.title, 'warning');
    else if (!(await ask(change))) return false;
    if (change === edited) await onRetake();
    else {
      // Its author may show it again.
      if (change === hidden) interrupted.set(place, fields);
      if (isFocused()) showSection(content.sectionId);
      close();
    }
    return true;
  };
  /** Deals with a refusal. True when the answers are of no use any more: `save` then forgets them, as if they had been sent. */
  const explain = async (error: unknown) => {
    if (isRefusal(error, QuizVersionMismatchedError.code)) return follow(edited);
    if (isRefusal(error, QuizHiddenSubmitError.code)) return follow(hidden);
    if (isRefusal(error, ContentNotFound.code)) return follow(deleted);
    if (!isRefusal(error, ExpiredQuizError.code)) return orTell(Promise.reject(error));
    if (!isFocused()) tell('F050_040_blank_title_ended', 'warning');
    onEnded();
    return false;
  };
  const submit = async () => {
    const isWhole = answers.length === questions.length;
    if (await ask(isWhole ? submitAll : submitSome)) save((given) => send(given).then(finish, explain));
  };

  if (!hasBegun && answers.length === 0) return <TitlePage content={content} onStart={() => setBegun(true)} />;
  return (
    <Questions
      content={content}
      answers={answers}
      onChoose={choose}
      isSending={isBusy}
      onSubmit={() => void submit()}
    />
  );
}
