import { CategoryColors, ContainerColors } from '../core/colors';
import { Switch } from '../core/Switch';
import { faint } from './colors';

interface Props {
  isToggled: boolean;
  /** Called with the new value. */
  onPressToggle: (isToggled: boolean) => void;
  disabled?: boolean;
  accessibilityLabel?: string;
}

export function ToggleA({ isToggled, onPressToggle, ...props }: Props) {
  return (
    <Switch
      {...props}
      isOn={isToggled}
      onPress={() => onPressToggle(!isToggled)}
      width={60}
      height={32}
      knob={24}
      gap={4}
      trackColor={isToggled ? CategoryColors.green[500] : faint}
      knobColor={ContainerColors.white}
    />
  );
}
