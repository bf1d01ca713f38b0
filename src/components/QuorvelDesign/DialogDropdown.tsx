import type { ReactNode } from 'react';

import { QuorvelNavigationModule } from '../../services/navigation/QuorvelNavigationModule';
import { useClosing } from '../core/useClosing';
import type { DialogProps } from './Dialog';
import type { DialogButton } from './DialogButton';
import { DialogFrame } from './DialogFrame';

interface Props extends Omit<DialogProps, 'contents' | 'children' | 'onPressBackDropBtn'> {
  /** Above the content: the control that the dialog is about. */
  TopChildren?: ReactNode;
  BottomChildren?: ReactNode;
}

/** A dialog around a control. Its close button always works. */
export function DialogDropdown({ TopChildren, BottomChildren, disableClose, blockBackDrop, ...props }: Props) {
  const { onDialogHide, onPressCloseBtn, title = '', ...texts } = props;
  const { isOpen, close, finish } = useClosing();
  const press = (button: DialogButton) => (disableClose ? button.onPress?.() : finish(button, button.onPress));
  return (
    <DialogFrame
      {...texts}
      title={title}
      isOpen={isOpen}
      top={<>{TopChildren}</>}
      bottom={BottomChildren}
      onDismiss={() => (texts.isFromNavigation || (!blockBackDrop && !disableClose)) && close()}
      onPressButton={press}
      onPressClose={() => finish('close', onPressCloseBtn)}
      onGone={texts.isFromNavigation ? QuorvelNavigationModule.goBack : onDialogHide}
    />
  );
}
