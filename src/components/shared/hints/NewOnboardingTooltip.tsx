import { useWindowDimensions } from 'react-native';

import { icon } from '../../core/Icon';
import { ButtonText2 } from '../../LightDesign';
import { LabelL, NeutralColor } from '../../QuorvelDesign';
import { CoachMark, type CoachMarkLook, type CoachMarkProps } from './CoachMark';

const look: CoachMarkLook = {
  fill: 'rgba(35,36,39,0.85)',
  pointer: 'rgba(35,36,39,0.8)',
  radius: 16,
  skip: {
    Text: LabelL,
    color: 'neutral-100',
    normalColor: 'transparent',
    activeColor: 'transparent',
    hitSlop: 6,
    containerStyle: {
      width: 57,
      height: 32,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 2,
      borderRadius: 12,
      borderColor: 'white',
    },
  },
  done: {
    Text: ButtonText2,
    color: NeutralColor['neutral-10'],
    hitSlop: 4,
    containerStyle: { paddingHorizontal: 16, paddingVertical: 6, borderRadius: 12 },
  },
  doneOnEveryPage: true,
  arrow: { containerStyle: { padding: 7, borderRadius: 12 } },
  pictures: {
    previous: icon('arrowLeft'),
    noPrevious: icon('arrowLeft', { color: 'neutral-40' }),
    next: icon('arrowRight'),
  },
};

/** The coach mark in the current look; it can be closed on every page. */
export function NewOnboardingTooltip({ width, ...props }: CoachMarkProps & { width?: number }) {
  const screen = useWindowDimensions();
  return <CoachMark {...props} look={look} style={{ width: width ?? screen.width - 32, left: 16 }} />;
}
