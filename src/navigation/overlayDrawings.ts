import type { ComponentType } from 'react';

import { NewActionSheet } from '../components/FlatStyles/NewActionSheet';
import { NewBasicAlert, NewBasicAlertWithChildren } from '../components/FlatStyles/NewBasicAlert';
import { NewToastAlert } from '../components/FlatStyles/NewToastAlert';
import { NewImageSlideView } from '../components/shared/images/NewImageSlideView';
import { QuestionDialog } from '../components/shared/notices/QuestionDialog';
import { PreZoomStartDialog, UpdateDialog, WelcomeBackDialog } from '../components/shared/notices/ServiceDialogs';
import { ShutDownModal } from '../components/shared/notices/ShutDownModal';
import { UnderMaintenanceModal } from '../components/shared/notices/UnderMaintenanceModal';
import type { NamedViews } from '../services/overlays/types';

/** What the overlays that code asks for by name look like. Functions, so that each module runs on its first use. */
export const overlayDrawings: { [name in keyof NamedViews]: () => ComponentType<NamedViews[name]> } = {
  toast: () => NewToastAlert,
  question: () => QuestionDialog,
  basicAlert: () => NewBasicAlert,
  basicAlertWithChildren: () => NewBasicAlertWithChildren,
  actionSheet: () => NewActionSheet,
  imageSlide: () => NewImageSlideView,
  welcomeBack: () => WelcomeBackDialog,
  preZoomStart: () => PreZoomStartDialog,
  update: () => UpdateDialog,
  shutDown: () => ShutDownModal,
  underMaintenance: () => UnderMaintenanceModal,
};
