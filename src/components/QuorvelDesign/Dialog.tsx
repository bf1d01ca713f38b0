import type { ReactNode } from 'react';

import type { TextSegment } from '../core/text';
import { DialogFrame, type DialogFrameProps } from './DialogFrame';

export interface DialogProps extends DialogFrameProps {
  /** One paragraph of several segments, in place of `content`. */
  contents?: TextSegment[];
  children?: ReactNode;
  onPressBackDropBtn?: () => void;
}

/** Asks or tells something above the screen. A button runs its action and closes the dialog. */
export const Dialog = ({ children, ...props }: DialogProps) => (
  <DialogFrame {...props} bottom={children} hasCloseButton={!props.disableClose} />
);
