import type { ReactNode } from 'react';

import { QuorvelNavigationModule } from '../../services/navigation/QuorvelNavigationModule';
import type { TextSegment } from '../core/text';
import { useClosing } from '../core/useClosing';
import type { DialogButton } from './DialogButton';
import { DialogFrame, type DialogTexts } from './DialogFrame';

export interface DialogProps extends DialogTexts {
  /** One paragraph of several segments, in place of `content`. */
  contents?: TextSegment[];
  children?: ReactNode;
  /** Nothing closes the dialog, not even its buttons. */
  disableClose?: boolean;
  /** A tap beside the dialog and the back button do nothing. */
  blockBackDrop?: boolean;
  /** Runs once the dialog has gone. */
  onDialogHide?: () => void;
  onPressCloseBtn?: () => void;
  onPressBackDropBtn?: () => void;
}

/** Asks or tells something above the screen. A button runs its action and closes the dialog. */
export function Dialog({ children, disableClose = false, blockBackDrop = false, ...props }: DialogProps) {
  const { onDialogHide, onPressCloseBtn, onPressBackDropBtn, ...texts } = props;
  const { isOpen, close, finish } = useClosing();
  const press = (button: DialogButton) => (disableClose ? button.onPress?.() : finish(button, button.onPress));
  const dismiss = () => {
    if (texts.isFromNavigation) return close();
    if (blockBackDrop) return;
    if (!disableClose) close();
    onPressBackDropBtn?.();
  };
  return (
    <DialogFrame
      {...texts}
      isOpen={isOpen}
      bottom={children}
      onDismiss={dismiss}
      onPressButton={press}
      onPressClose={disableClose ? undefined : () => finish('close', onPressCloseBtn)}
      onGone={texts.isFromNavigation ? QuorvelNavigationModule.pop : onDialogHide}
    />
  );
}
