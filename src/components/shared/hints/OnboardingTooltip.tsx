import { picture } from '../../../pictures';
import { ButtonColors, ButtonText2, Light } from '../../LightDesign';
import { CoachMark, type CoachMarkLook, type CoachMarkProps } from './CoachMark';

const NIGHT = Light[800];
const filled = (color: string) => ({ normalColor: color, activeColor: color });
const text = { Text: ButtonText2, hitSlop: 6, containerStyle: { paddingHorizontal: 16, paddingVertical: 6 } };

const look: CoachMarkLook = {
  fill: NIGHT,
  pointer: NIGHT,
  radius: 12,
  skip: { ...text, ...filled(NIGHT), color: 'secondary' },
  done: { ...text, ...filled(ButtonColors.dark.primary), color: 'white' },
  arrow: { ...filled(Light[600]), containerStyle: { padding: 7 } },
  // Asked for here, they would be read before the home tab stands.
  pictures: {
    get previous() {
      return picture('IC_NAVIGATION_PREVIOUS_SMALL_ACTIVE');
    },
    get noPrevious() {
      return picture('IC_NAVIGATION_PREVIOUS_SMALL_INACTIVE');
    },
    get next() {
      return picture('IC_NAVIGATION_NEXT_SMALL_ACTIVE');
    },
  },
};

/** The dark coach mark. */
export const OnboardingTooltip = (props: CoachMarkProps) => <CoachMark {...props} look={look} />;
