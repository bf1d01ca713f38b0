import type { ComponentProps } from 'react';

import { t, type TextKey } from '../../i18n';
import { ButtonA, ButtonB } from './buttons';

/** A button in a stack of them: "A" is filled, "B" outlined. */
export type DialogButton = (
  | ({ type: 'A' } & ComponentProps<typeof ButtonA>)
  | ({ type: 'B' } & ComponentProps<typeof ButtonB>)
) & {
  isFullWidthBtn?: boolean;
};

/** A button of a dialog, as most of them are. */
export const dialogButton = (type: DialogButton['type'], text: TextKey, onPress?: () => void): DialogButton => ({
  type,
  size: 'medium',
  text: t(text),
  onPress,
});

export const StackedButton = ({ button: { isFullWidthBtn, ...button } }: { button: DialogButton }) =>
  button.type === 'A' ? (
    <ButtonA isFullWithBtn={isFullWidthBtn} {...button} />
  ) : (
    <ButtonB isFullWithBtn={isFullWidthBtn} {...button} />
  );
