import type { ComponentProps } from 'react';

import { ButtonA, ButtonB } from './buttons';

/** A button in a stack of them: "A" is filled, "B" outlined. */
export type DialogButton = (
  | ({ type: 'A' } & ComponentProps<typeof ButtonA>)
  | ({ type: 'B' } & ComponentProps<typeof ButtonB>)
) & {
  isFullWidthBtn?: boolean;
};

export const StackedButton = ({ button: { isFullWidthBtn, ...button } }: { button: DialogButton }) =>
  button.type === 'A' ? (
    <ButtonA isFullWithBtn={isFullWidthBtn} {...button} />
  ) : (
    <ButtonB isFullWithBtn={isFullWidthBtn} {...button} />
  );
