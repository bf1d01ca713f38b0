import { picture } from '../../pictures';
import { CImage } from './CImage';
import { icon } from './Icon';

/** What a person chooses: one of several, or whatever they tick. */
export interface Choice {
  kind: 'radio' | 'checkbox';
  isOn: boolean;
}

/** Tells screen readers of a choice. */
export const choiceAccess = ({ kind, isOn }: Choice) => ({ accessibilityRole: kind, 'aria-checked': isOn }) as const;

const ticks = {
  on: { enabled: 'IC_SELECTORS_CHECKER_ACTIVE', disabled: 'IC_SELECTORS_CHECKER_SEL_INACTIVE' },
  off: { enabled: 'IC_SELECTORS_CHECKER_INACTIVE', disabled: 'IC_SELECTORS_CHECKER_NOR_INACTIVE' },
} as const;

/** The mark beside a choice, 24 points wide. */
export function ChoiceMark({ kind, isOn, isDisabled }: Choice & { isDisabled?: boolean }) {
  if (kind === 'checkbox')
    return <CImage src={picture(ticks[isOn ? 'on' : 'off'][isDisabled ? 'disabled' : 'enabled'])} />;
  const color = isDisabled ? 'neutral-60' : undefined;
  return <CImage src={isOn ? icon('filledCircleInCircle', { solid: true, color }) : icon('circle', { color })} />;
}
