import type { ComponentProps } from 'react';

import { ButtonA, ButtonB } from './buttons';

/** A button in a stack of them: "A" is filled, "B" outlined. */
export type DialogButton = (
  | ({ type: 'A' } & ComponentProps<typeof ButtonA>)
  | ({ type: 'B' } & ComponentProps<typeof ButtonB>)
) & {
  isFullWidthBtn?: boolean;
};

export function StackedButton({ button }: { button: DialogButton }) {
  if (button.type === 'A') {
    const { type: _, isFullWidthBtn, ...props } = button;
    return <ButtonA isFullWithBtn={isFullWidthBtn} {...props} />;
  }
  const { type: _, isFullWidthBtn, ...props } = button;
  return <ButtonB isFullWithBtn={isFullWidthBtn} {...props} />;
}
