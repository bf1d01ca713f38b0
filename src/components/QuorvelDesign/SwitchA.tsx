import { NeutralColor } from '../core/colors';
import { Switch } from '../core/Switch';
import { AlertColor } from './colors';

interface Props {
  isToggled: boolean;
  /** The caller turns `isToggled`. */
  onPressToggle: () => void;
  width: number;
  height: number;
  circleWidth: number;
  disabled?: boolean;
  accessibilityLabel?: string;
}

export function SwitchA({ isToggled, onPressToggle, circleWidth, disabled, ...props }: Props) {
  const track = isToggled ? AlertColor['alert-normal'] : NeutralColor['neutral-40'];
  return (
    <Switch
      {...props}
      isOn={isToggled}
      onPress={onPressToggle}
      disabled={disabled}
      knob={circleWidth}
      gap={3}
      trackColor={disabled ? NeutralColor['neutral-60'] : track}
      knobColor={NeutralColor[disabled ? 'neutral-90' : 'neutral-100']}
    />
  );
}
