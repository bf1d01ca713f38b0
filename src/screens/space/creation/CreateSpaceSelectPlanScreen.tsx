import type { RouteProps } from '../../../services/navigation/routes';
import { CardPage } from './CardPage';
import { PlanCards } from './PlanCards';

/** For somebody without an organisation. */
export const CreateSpaceSelectPlanFullScreenModal = ({ route }: RouteProps<'CreateSpaceSelectPlanFullScreenModal'>) => (
  <CardPage isFirst title="navigationBar_title_create_space">
    <PlanCards {...route.params} />
  </CardPage>
);

/** For a further organisation. */
export const CreateSpaceSelectPlanScreen = ({ route }: RouteProps<'CreateSpaceSelectPlanScreen'>) => (
  <CardPage title="title_text_new_org">
    <PlanCards {...route.params} freeBody="title_text_create_space_free_limit_org" />
  </CardPage>
);
