import type { ReactElement, ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import type { ShutDown } from '../../state/AppStateAtom';
import type { Question } from './ask';

export interface ToastOptions {
  type?: 'complete' | 'error' | 'warning' | 'normal';
  message: string;
  /** Milliseconds until the toast begins to fade; 2000 unless given. */
  duration?: number;
  /** A dark bar with a button that stays until it is tapped. */
  isSnackBar?: boolean;
  snackBarBtnLabel?: string;
  snackBarAction?: () => void;
}

export interface AlertButtons {
  confirmText?: string;
  confirmStyle?: StyleProp<TextStyle>;
  pressConfirm?: () => void;
  cancelText?: string;
  cancelStyle?: StyleProp<TextStyle>;
  pressCancel?: () => void;
}

export interface BasicAlertOptions extends AlertButtons {
  alertMessage: string;
  /** Shows the cancel button beside the confirm button. */
  isConfirmAlert?: boolean;
  isOutsidePressDismissBlock?: boolean;
  pressOutside?: () => void;
  closeBasicAlert?: () => void;
}

export interface BasicAlertWithChildrenOptions extends AlertButtons {
  children?: ReactNode;
  alertTitle: string;
}

/** The older action sheet: one action for each label, in the same order. */
export interface ActionSheetOptions {
  labelList: string[];
  actionList: (() => void)[];
  headerText: string;
}

export interface ImageSlideOptions {
  /** The picture shown first. */
  index: number;
  imageUrlList: { url: string }[];
}

/** The overlays that code without drawings asks for by name; the overlay host knows what each looks like. */
export interface NamedViews {
  toast: ToastOptions;
  question: Question & { answer: (isWanted: boolean) => void };
  basicAlert: BasicAlertOptions;
  basicAlertWithChildren: BasicAlertWithChildrenOptions;
  actionSheet: ActionSheetOptions;
  imageSlide: ImageSlideOptions;
  welcomeBack: { title: string; content: string };
  preZoomStart: { startUrl: string; notifyNow: () => void };
  update: { isMandatory: boolean };
  shutDown: { shutdownData: ShutDown };
  underMaintenance: object;
}

export type NamedView = { [name in keyof NamedViews]: { name: name; props: NamedViews[name] } }[keyof NamedViews];

export interface RootView {
  id: number;
  view: ReactElement | NamedView;
  /** Stays until every overlay is cleared. */
  isPersistent: boolean;
}
