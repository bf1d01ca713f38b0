import { t, type TextKey } from '../../../i18n';
import { RouteManager } from '../../../services/arrivals/RouteManager';
import { Bar, NavigationBar } from '../../QuorvelDesign';

interface Props {
  title: TextKey;
  /** Nothing but the cross leads back from there. */
  isFirst?: boolean;
}

/** The head of a step: the arrow leads to the step before, the cross out of all of them. */
export const FlowBar = ({ title, isFirst }: Props) =>
  isFirst ? (
    <Bar size="large" hasDivider title={t(title)} />
  ) : (
    <NavigationBar hasDivider title={t(title)} hasCloseBtn closeAction={() => RouteManager.popToTop()} />
  );
