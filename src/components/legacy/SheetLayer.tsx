import { ContainerColors } from '../core/colors';
import type { ModalLayerProps } from '../core/ModalLayer';
import { ScreenLayer } from '../core/ScreenLayer';

const SLIDE = { in: 400, out: 400 };
const backdrop = { ...SLIDE, color: ContainerColors.dimmed };

/** The layer of a screen's own sheets: they rise from the bottom edge, and the screen is dimmed. */
export const SheetLayer = (props: Omit<ModalLayerProps, 'motion' | 'place' | 'time' | 'backdrop'>) => (
  <ScreenLayer {...props} motion="slide" place="bottom" time={SLIDE} backdrop={backdrop} />
);
