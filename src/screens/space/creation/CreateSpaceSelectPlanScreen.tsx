import { Bar } from '../../../components/QuorvelDesign';
import { FlowBar } from '../../../components/shared/pages/FlowBar';
import { t } from '../../../i18n';
import type { RouteProps } from '../../../services/navigation/routes';
import { CardPage } from './CardPage';
import { PlanCards } from './PlanCards';

/** For somebody without an organisation. */
export const CreateSpaceSelectPlanFullScreenModal = ({ route }: RouteProps<'CreateSpaceSelectPlanFullScreenModal'>) => (
  <CardPage bar={<Bar size="large" hasDivider title={t('navigationBar_title_create_space')} />}>
    <PlanCards {...route.params} />
  </CardPage>
);

/** For a further organisation. */
export const CreateSpaceSelectPlanScreen = ({ route }: RouteProps<'CreateSpaceSelectPlanScreen'>) => (
  <CardPage bar={<FlowBar title="title_text_new_org" />}>
    <PlanCards {...route.params} freeBody="title_text_create_space_free_limit_org" />
  </CardPage>
);
