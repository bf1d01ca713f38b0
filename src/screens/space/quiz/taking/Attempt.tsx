import { useState } from 'react';

import { isRefusal } from '../../../../api/failures';
import { t } from '../../../../i18n';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { ask, type Question } from '../../../../services/overlays/ask';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';
import { orTell, tell } from '../../../../services/overlays/tell';
import { noteTaken } from '../../../../services/spaces/contentList';
import { showSection } from '../../../../services/spaces/sections';
import { useUnsent } from '../../../../services/writing/unsent';
import { createRefused, useGivenBack } from '../../../../services/writing/useGivenBack';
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

interface Props {
  content: ContentDetailQuizDto;
  onResult: (result: QuizAnswerSubmitReadDto) => void;
  onEnded: () => void;
  /** Brings the quiz as it is now, for another attempt. */
  onRetake: () => Promise<void>;
}

const refusedAnswers = createRefused<Answers>();

/** One try at a quiz, from its title to the moment when its answers have arrived. */
export function Attempt({ content, onResult, onEnded, onRetake }: Props) {
  // Answers hold for one version only.
  const place = `quiz ${content.id}, ${content.quiz.version}`;
  const refused = refusedAnswers(place);
  const { form: answers, setForm: setAnswers, formByNow, giveBack, isGone } = useGivenBack<Answers>(refused, []);
  const [hasBegun, setBegun] = useState(false);
  if (!hasBegun && answers.length > 0) setBegun(true);
  const { run, isBusy } = useOneAtATime();
  const send = useSubmission(content.quiz);
  const close = useUnsent(answers.length > 0 && !isBusy, leaveQuiz);

  const choose = (question: QuizQuestionDto, optionId: number) => {
    // What is on its way can't be changed.
    if (!isBusy) setAnswers((all) => answerWith(all, question, optionId));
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
    if (isGone()) {
      const message = `${content.title} ${t('F050_040_text_all_done')}`;
      return void (doesCount && RootViewManager.showToastAlert({ type: 'complete', message }));
    }
    showSection(content.sectionId);
    return onResult(result);
  };
  const explain = async (error: unknown) => {
    if (isRefusal(error, ExpiredQuizError.code)) onEnded();
    else if (isRefusal(error, ContentNotFound.code)) await leave(changes.deleted);
    else if (isRefusal(error, QuizHiddenSubmitError.code)) await leave(changes.hidden);
    else if (!isRefusal(error, QuizVersionMismatchedError.code)) {
      giveBack();
      await orTell(Promise.reject(error));
    } else if (await ask(changes.edited)) {
      // They belong to the version before, and must not hold anybody back if the quiz is gone by now.
      setAnswers([]);
      await run(onRetake);
    }
  };
  const submit = async () => {
    const isWhole = formByNow().length === content.quiz.questions.length;
    if (!(await ask(isWhole ? submitAll : submitSome))) return;
    const given = formByNow();
    await run(() => send(given).then(finish, (error) => void explain(error)));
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
