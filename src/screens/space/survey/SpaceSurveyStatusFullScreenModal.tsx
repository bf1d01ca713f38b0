import { Bar, icon, Menu, Page } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import type { RouteProps } from '../../../services/navigation/routes';
import { useGoBack } from '../../../services/navigation/useLeave';
import { SurveyStatus } from '../../../wire/spaces';

const rows = [
  { status: SurveyStatus.Writing, title: '작성 중', picture: 'pencil' },
  { status: SurveyStatus.Proceeding, title: '공개 완료', picture: 'checkCircle' },
] as const;

/** Chooses between drafts and published surveys. */
export function SpaceSurveyStatusFullScreenModal({
  route: { params },
}: RouteProps<'SpaceSurveyStatusFullScreenModal'>) {
  const goBack = useGoBack();
  const choose = (status: SurveyStatus) => {
    params?.setSelectedSurveyStatus?.(status);
    goBack();
  };
  return (
    <Page>
      <Bar size="large" hasDivider title={t('Word_Survey')} />
      {rows.map(({ status, title, picture }) => (
        <Menu
          key={status}
          size="small"
          title={{ value: title }}
          icon={{ src: icon(picture) }}
          onPress={() => choose(status)}
        />
      ))}
    </Page>
  );
}
