import { t, type TextKey } from '../../../i18n';
import { RouteManager } from '../../../services/navigation/RouteManager';
import { NavigationBar } from '../../QuorvelDesign';

/** The head of a step: the arrow leads to the step before, the cross out of all of them. */
export const FlowBar = ({ title }: { title: TextKey }) => (
  <NavigationBar hasDivider title={t(title)} hasCloseBtn closeAction={() => RouteManager.popToTop()} />
);
