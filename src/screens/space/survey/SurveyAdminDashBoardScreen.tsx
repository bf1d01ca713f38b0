import { ScrollView, StyleSheet, View } from 'react-native';

import { colorStyles } from '../../../components/FlatStyles';
import { Page, Spinner } from '../../../components/QuorvelDesign';
import { Missing } from '../../../components/shared/loading/LoadedList';
import { t } from '../../../i18n';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import type { RouteProps } from '../../../services/navigation/routes';
import { useLeave } from '../../../services/navigation/useLeave';
import { ask } from '../../../services/overlays/ask';
import { orTell, tell } from '../../../services/overlays/tell';
import { SurveyManager } from '../../../services/SurveyManager';
import { StateAtoms, useAtomValue } from '../../../state';
import type { SurveyNewResponseDto, SurveySubmitterDto } from '../../../wire/records/surveys';
import { PageBar } from './dashboard/PageBar';
import { NoAnswers, Participation } from './dashboard/Participation';
import { SubmitterRow } from './dashboard/SubmitterRow';
import { useSubmitters } from './dashboard/useSubmitters';
import { endSurvey } from './parts/changeStatus';
import { FlatBar } from './parts/FlatBar';
import { SurveySummaryCard } from './parts/SurveySummaryCard';

/** Its author ends a survey, once and for all. */
function useEnding(survey: SurveyNewResponseDto, userId: number) {
  const isActive = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.isActive ?? false;
  const { run, isBusy } = useOneAtATime();
  const close = useLeave();
  const end = async () => {
    if (!(await orTell(endSurvey(survey.id)))) return;
    close();
    tell('F010_020_toast_hasEnded');
  };
  const endIfWanted = async () => {
    if (!isActive) return tell('inactiveClass_toast_inactive', 'warning');
    if (!SurveyManager.isAuthor(survey, userId)) return tell('F010_020_toast_onlyAuthor_close');
    const question = {
      text: 'F010_020_alert_message_endSurvey',
      action: 'F010_020_alert_button_endSurvey_confirm',
    } as const;
    if (await ask(question)) await run(end);
  };
  return { text: t('F010_020_header_endSurvey'), onPress: endIfWanted, isPale: !isActive, isBusy };
}

/** How a published survey goes, and what each member has answered. */
export function SurveyAdminDashBoardScreen({ route: { params } }: RouteProps<'SurveyAdminDashBoardScreen'>) {
  const { surveyData: survey } = params;
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id ?? 0;
  const { submitters, isTurning, page, pages, setPage, submitted, participants } = useSubmitters(survey);
  const ending = useEnding(survey, userId);
  const isClosed = SurveyManager.isClosedSurvey(survey);
  const mayRead = SurveyManager.hasViewPermission(survey, userId);
  const open = (submitter: SurveySubmitterDto) => navigate('SurveyViewerScreen', { surveyData: survey, submitter });
  return (
    <Page>
      <FlatBar
        title={t(isClosed ? 'F010_020_header_endedSurvey' : 'F010_020_header_onGoingSurvey')}
        action={isClosed ? undefined : ending}
      />
      {submitters.data || !mayRead ? (
        <>
          <ScrollView style={styles.ground}>
            {mayRead && <Participation participants={participants} submitted={submitted} />}
            <SurveySummaryCard survey={survey} />
            {mayRead ? (
              <Submitters rows={isTurning ? undefined : submitters.data?.submitter} onPress={open} />
            ) : (
              <NoAnswers reason="secret" />
            )}
          </ScrollView>
          {mayRead && pages > 0 && <PageBar page={page} pages={pages} onPage={setPage} />}
        </>
      ) : (
        <Missing of={submitters} />
      )}
    </Page>
  );
}

interface Props {
  /** Missing while another page is on its way. */
  rows?: SurveySubmitterDto[];
  onPress: (submitter: SurveySubmitterDto) => void;
}

function Submitters({ rows, onPress }: Props) {
  if (!rows)
    return (
      <View style={styles.room}>
        <Spinner />
      </View>
    );
  if (rows.length === 0) return <NoAnswers reason="nobody" />;
  return rows.map((submitter, index) => (
    <SubmitterRow
      key={submitter.nickname?.id ?? submitter.user?.id ?? `row ${index}`}
      submitter={submitter}
      onPress={onPress}
    />
  ));
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: colorStyles.gray_F0F0F0 },
  room: { height: 400 },
});
