import { useState } from 'react';

import { Above } from './Above';
import { ModalLayer, type ModalLayerProps } from './ModalLayer';

/** A layer that a screen opens above itself: its own sheets and pickers. Closed, nothing of it is left. */
export function ScreenLayer({ onGone, ...props }: ModalLayerProps) {
  const [isShown, setShown] = useState(props.isOpen);
  if (props.isOpen && !isShown) setShown(true);
  const leave = () => {
    setShown(false);
    onGone?.();
  };
  return isShown ? (
    <Above>
      <ModalLayer {...props} onGone={leave} />
    </Above>
  ) : null;
}
