import { NeutralColor } from '../core/colors';
import { asSegment } from '../core/text';
import { Button, type ButtonLook, type ButtonProps, type ButtonState } from './Button';
import { BrandColor } from './colors';

const none = 'transparent';
const heightOf = (size: ButtonProps['size']) => (size === 'medium' ? 40 : 32);

const filled: Record<ButtonState, string> = {
  enabled: NeutralColor['neutral-10'],
  progress: NeutralColor['neutral-10'],
  pressed: NeutralColor['neutral-30'],
  selected: NeutralColor['neutral-20'],
  disabled: NeutralColor['neutral-90'],
};

/** The filled button. */
export function ButtonA({ backgroundColor, ...props }: ButtonProps & { backgroundColor?: string }) {
  const isDisabled = props.state === 'disabled';
  const look: ButtonLook = {
    normalColor: backgroundColor ?? filled[props.state ?? 'enabled'],
    activeColor: backgroundColor === BrandColor.red ? '#ff857d' : NeutralColor['neutral-30'],
    borderColor: backgroundColor || isDisabled ? none : NeutralColor['neutral-10'],
    labelColor: isDisabled ? 'neutral-40' : 'neutral-100',
    height: heightOf(props.size),
  };
  return <Button {...props} look={look} />;
}

export interface OutlineProps extends ButtonProps {
  hasBorder?: boolean;
  /** The colour of label and border. */
  overwriteColor?: `#${string}`;
  overwriteBackgroundColor?: string;
}

/** The outlined button; without its border a plain one. */
export function ButtonB({ hasBorder, overwriteColor, overwriteBackgroundColor, ...props }: OutlineProps) {
  const { state } = props;
  const [isDisabled, isSelected] = [state === 'disabled', state === 'selected'];
  const border = hasBorder ? (overwriteColor ?? (isDisabled ? none : NeutralColor['neutral-10'])) : none;
  const look: ButtonLook = {
    activeColor: NeutralColor['neutral-70'],
    fixedColor:
      overwriteBackgroundColor ??
      (isSelected ? NeutralColor['neutral-80'] : isDisabled && hasBorder ? NeutralColor['neutral-90'] : undefined),
    borderColor: !hasBorder && isSelected ? NeutralColor['neutral-10'] : border,
    labelColor: isDisabled ? 'neutral-40' : 'neutral-10',
    height: heightOf(props.size),
  };
  const label = asSegment(props.text);
  return <Button {...props} text={{ ...label, color: overwriteColor ?? label.color }} look={look} />;
}

const tonal: Record<ButtonState, [fill?: string, border?: string]> = {
  enabled: [NeutralColor['neutral-80'], none],
  pressed: [NeutralColor['neutral-95'], NeutralColor['neutral-80']],
  selected: [NeutralColor['neutral-90'], NeutralColor['neutral-80']],
  disabled: [NeutralColor['neutral-90'], none],
  progress: [],
};

/** The tonal button, without an icon. */
export function ButtonC(props: Omit<ButtonProps, 'icon'>) {
  const [fixedColor, borderColor] = props.state ? tonal[props.state] : [none, none];
  const labelColor = props.state === 'disabled' ? 'neutral-40' : 'neutral-0';
  return <Button {...props} look={{ fixedColor, borderColor, labelColor }} />;
}

/** A small button around an icon. */
export function SquircleIconButton({
  hasBorder = false,
  ...props
}: Omit<ButtonProps, 'isFullWithBtn'> & { hasBorder?: boolean }) {
  const { state = 'enabled' } = props;
  const fills: Record<ButtonState, string | undefined> = {
    enabled: NeutralColor['neutral-100'],
    pressed: NeutralColor['neutral-70'],
    selected: NeutralColor['neutral-80'],
    disabled: hasBorder ? NeutralColor['neutral-90'] : none,
    progress: undefined,
  };
  const isBordered = state === 'selected' || (hasBorder && state !== 'disabled');
  const look: ButtonLook = {
    fixedColor: fills[state],
    borderColor: isBordered ? NeutralColor['neutral-10'] : none,
    labelColor: state === 'disabled' ? 'neutral-40' : 'neutral-10',
  };
  return <Button {...props} look={look} />;
}
