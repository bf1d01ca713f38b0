import type { ReactNode } from 'react';

import { DialogFrame, type DialogFrameProps } from './DialogFrame';

interface Props extends DialogFrameProps {
  /** Above the content: the control that the dialog is about. */
  TopChildren?: ReactNode;
  BottomChildren?: ReactNode;
}

/** A dialog around a control. Its close button always works. */
export const DialogDropdown = ({ title = '', TopChildren, BottomChildren, ...props }: Props) => (
  <DialogFrame {...props} title={title} top={<>{TopChildren}</>} bottom={BottomChildren} hasCloseButton />
);
