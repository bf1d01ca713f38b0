import { useDeferredValue, useEffect } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import { colorStyles, textStyles } from '../../../components/FlatStyles';
import { Page } from '../../../components/QuorvelDesign';
import { Missing } from '../../../components/shared/loading/LoadedList';
import { t, type TextKey } from '../../../i18n';
import { KeyboardScrollView } from '../../../platform/keyboard';
import type { RouteProps } from '../../../services/navigation/routes';
import { tell } from '../../../services/overlays/tell';
import { SurveyManager } from '../../../services/SurveyManager';
import { StateAtoms, useAtomValue } from '../../../state';
import type { SurveyNewResponseDto } from '../../../wire/records/surveys';
import { DraftButtons } from './answering/DraftButtons';
import { entryOf, readEntries } from './answering/entries';
import { SubmissionBanner } from './answering/SubmissionBanner';
import { SurveyQuestion } from './answering/SurveyQuestion';
import { useAnswering } from './answering/useAnswering';
import { useRespondent } from './answering/useRespondent';
import { FlatBar } from './parts/FlatBar';
import { SurveySummaryCard } from './parts/SurveySummaryCard';

function skippedText(survey: SurveyNewResponseDto, isAdmin: boolean): TextKey {
  if (SurveyManager.isWritingSurvey(survey)) return 'F010_020_input_placeholder_enter';
  return isAdmin ? 'F010_020_text_empty_answer_admin' : 'F010_020_text_empty_answer_participant';
}

/** So many questions fill a screen; the others are drawn when it is there. */
const FIRST = 4;

/** A survey to answer, one's own answers or, for those who lead the space, a draft or the answers of somebody. */
export function SurveyViewerScreen({ route: { params } }: RouteProps<'SurveyViewerScreen'>) {
  const { surveyData, submitter, surveyCount } = params;
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  const isAdmin = space?.isAdmin ?? false;
  const isActive = space?.isActive ?? false;
  const { picture, answers } = useRespondent(surveyData, submitter, isAdmin);
  // They may have answered on another device since the list was loaded.
  const hasAnswered = !isAdmin && (answers.data?.answers.length ?? 0) > 0;
  const survey = hasAnswered ? { ...surveyData, hasAnswer: true } : surveyData;

  const isClosed = SurveyManager.isClosedSurvey(survey);
  const isUnanswered = !isAdmin && survey.hasAnswer === false;
  const isEditable = isUnanswered && !survey.closedAt;
  const answering = useAnswering(survey, () => void answers.reload());
  const entries = isEditable ? answering.entries : readEntries(answers.data?.answers ?? []);
  const drawn = useDeferredValue(survey.questions.length, FIRST);
  useEffect(() => {
    if (!isActive) tell('inactiveClass_toast_inactive', 'warning');
  }, [isActive]);

  const submission = {
    text: t('F010_020_header_submit'),
    onPress: answering.submit,
    isPale: !isActive,
    isBusy: answering.isSending,
  };
  const isDraft = SurveyManager.isWritingSurvey(survey);
  return (
    <Page>
      <FlatBar
        title={t(isAdmin ? 'survey' : 'F010_020_header_myAnswer')}
        // Nobody submits what they haven't seen.
        action={isUnanswered && !isClosed && answers.is === 'there' ? submission : undefined}
      />
      {isAdmin && surveyCount !== undefined && (
        <View style={styles.allowance}>
          <Text style={textStyles.r_14}>{t('F010_020_free_surveys_left', { surveyCount })}</Text>
        </View>
      )}
      {answers.is === 'there' || isDraft ? (
        <>
          {!isAdmin && <SubmissionBanner survey={survey} answers={answers.data} />}
          <KeyboardScrollView
            keyboardShouldPersistTaps="handled"
            // Shows the rest of the field below the caret, and on a small phone still the line above the keyboard.
            bottomOffset={120}
            // What is on its way can't be changed.
            style={[styles.ground, answering.isSending && styles.sending]}
          >
            <SurveySummaryCard survey={survey} respondentPicture={picture} />
            {(isEditable || !isUnanswered) &&
              survey.questions
                .slice(0, drawn)
                .map((question, index) => (
                  <SurveyQuestion
                    key={question.id}
                    number={index + 1}
                    question={question}
                    entry={entryOf(entries, question.id)}
                    isEditable={isEditable}
                    isAdmin={isAdmin}
                    skipped={skippedText(survey, isAdmin)}
                    onWrite={answering.write}
                    onChoose={answering.pick}
                  />
                ))}
          </KeyboardScrollView>
        </>
      ) : (
        <Missing of={answers} />
      )}
      {isAdmin && isDraft && <DraftButtons survey={survey} surveyCount={surveyCount} />}
    </Page>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colorStyles.gray_F0F0F0 },
  sending: { pointerEvents: 'none' },
  allowance: {
    minHeight: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorStyles.gray_F0F0F0,
  },
});
