import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { isRefusal } from '../../../../api/failures';
import { t } from '../../../../i18n';
import { ask, type Question } from '../../../../services/overlays/ask';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { type Excuse, orTell, tell } from '../../../../services/overlays/tell';
import { noteTaken } from '../../../../services/spaces/contentList';
import { showSection } from '../../../../services/spaces/sections';
import { createForms, useForm } from '../../../../services/writing/useForm';
import { useMissed } from '../../../../services/writing/useMissed';
import {
  ContentNotFound,
  ExpiredQuizError,
  QuizHiddenSubmitError,
  QuizVersionMismatchedError,
} from '../../../../wire/errorCodes';
import type { ContentDetailQuizDto } from '../../../../wire/records/contentDetails';
import type { QuizAnswerSubmitReadDto, QuizQuestionDto } from '../../../../wire/records/quizzes';
import { answerWith, type Answers } from './answers';
import { Questions } from './Questions';
import { TitlePage } from './TitlePage';
import { type Submission, useSubmission } from './useSubmission';

const leaveQuiz: Question = {
  title: 'F050_040_dialog_title_go_back',
  text: 'F050_040_dialog_content_go_back',
  action: 'unsent_leave',
  isDanger: true,
};
const submitAll: Question = {
  title: 'F050_040_dialog_title_submit',
  text: 'F050_040_dialog_content_submit',
  action: 'Word_Submit',
};
const submitSome: Question = {
  title: 'F050_040_dialog_title_not_completed',
  text: 'F050_040_dialog_content_not_completed',
  action: 'Word_Submit',
};

/** What has happened to a quiz while somebody was answering it. */
const changes = {
  edited: {
    title: 'F050_040_dialog_title_edited',
    text: 'F050_040_dialog_content_edited',
    action: 'Word_Retake',
  },
  hidden: {
    title: 'F050_040_dialog_title_hidden',
    text: 'F050_040_dialog_content_hidden',
    action: 'Word_Confirm',
  },
  deleted: {
    title: 'F050_040_dialog_title_deleted',
    text: 'F050_040_dialog_content_deleted',
    action: 'Word_Confirm',
  },
} satisfies Record<string, Question>;

/** Why answers have become useless, for those who have left. */
const ends: Excuse = {
  [ExpiredQuizError.code]: 'F050_040_blank_title_ended',
  [ContentNotFound.code]: changes.deleted.title,
  [QuizHiddenSubmitError.code]: changes.hidden.title,
  [QuizVersionMismatchedError.code]: changes.edited.title,
};

interface Props {
  content: ContentDetailQuizDto;
  onResult: (result: QuizAnswerSubmitReadDto) => void;
  onEnded: () => void;
  /** Brings the quiz as it is now, for another attempt. */
  onRetake: () => Promise<void>;
}

const blank: { answers: Answers } = { answers: [] };
const attempts = createForms<typeof blank>();

/** One try at a quiz, from its title to the moment when its answers have arrived. */
export function Attempt({ content, onResult, onEnded, onRetake }: Props) {
  // Answers hold for one version only.
  const place = attempts(`quiz ${content.id}, ${content.quiz.version}`);
  const { fields, edit, save, isBusy, close } = useForm(blank, place, leaveQuiz);
  const { answers } = fields;
  const [hasBegun, setBegun] = useState(false);
  if (!hasBegun && answers.length > 0) setBegun(true);
  useMissed(isBusy, () => void onRetake());
  const send = useSubmission(content.quiz);
  const { isFocused } = useNavigation();

  const choose = (question: QuizQuestionDto, optionId: number) => {
    // What is on its way can't be changed.
    if (!isBusy) edit((now) => ({ answers: answerWith(now.answers, question, optionId) }));
  };

  /** For a quiz that is gone. */
  const leave = async (question: Question) => {
    if (!(await ask(question))) return;
    showSection(content.sectionId);
    close();
  };

  const finish = ({ result, doesCount }: Submission) => {
    if (!doesCount) tell('first_answers_count', 'warning');
    noteTaken(content.id, result.score);
    if (isFocused()) showSection(content.sectionId);
    else if (doesCount) {
      const message = `${content.title} ${t('F050_040_text_all_done')}`;
      RootViewManager.showToastAlert({ type: 'complete', message });
    }
    onResult(result);
    return true;
  };
  /** Gives whether the answers have become useless. */
  const explain = async (error: unknown) => {
    const isUseless = Object.keys(ends).some((code) => isRefusal(error, code));
    if (!isUseless || !isFocused()) {
      await orTell(Promise.reject(error), ends, 'warning');
      return isUseless;
    }
    if (isRefusal(error, ExpiredQuizError.code)) onEnded();
    else if (isRefusal(error, ContentNotFound.code)) await leave(changes.deleted);
    else if (isRefusal(error, QuizHiddenSubmitError.code)) await leave(changes.hidden);
    else if (await ask(changes.edited)) await onRetake();
    else return false;
    return true;
  };
  const submit = async () => {
    const isWhole = answers.length === content.quiz.questions.length;
    if (await ask(isWhole ? submitAll : submitSome)) save((given) => send(given.answers).then(finish, explain));
  };

  if (!hasBegun) return <TitlePage content={content} onStart={() => setBegun(true)} />;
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
