import { use, useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { onBackButton } from '../../platform/backButton';
import { KeyboardSpacer } from '../../platform/keyboard';
import { useReadFromStart } from '../../platform/reader';
import { OverlayPlace } from '../../services/overlays/place';
import { Appear, type Motion, type Timing } from './Appear';
import { useReady } from './useReady';

export interface ModalLayerProps {
  /** Turned off, the layer goes, and then draws nothing and hears nothing. */
  isOpen: boolean;
  motion: Motion;
  time: Timing;
  /** Milliseconds from closing until nothing is drawn; as long as the content's way out unless given. */
  lasts?: number;
  backdrop?: Timing & { color: string };
  place?: 'center' | 'bottom';
  /** A tap beside the content, or the back button. Only an open layer tells. */
  onDismiss?: (by: 'backdrop' | 'back') => void;
  /** Leaves the back button to the navigator. */
  isRoute?: boolean;
  onGone?: () => void;
  /** It only says something: screen readers stay where they are, and every touch reaches what lies under it. */
  isNotice?: boolean;
  /** What screen readers call the layer. */
  label?: string;
  children?: ReactNode;
}

/** Content above everything under it. Until the layer is gone, no touch and no press of the back button gets past it. */
export function ModalLayer({ isOpen, lasts, onGone, ...props }: ModalLayerProps) {
  const [isDrawn, setDrawn] = useState(isOpen);
  if (isOpen && !isDrawn) setDrawn(true);

  const { leave } = use(OverlayPlace);
  const exit = lasts ?? props.time.out;
  const end = useEffectEvent(() => {
    setDrawn(false);
    onGone?.();
    leave();
  });
  const isLeaving = isDrawn && !isOpen;
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => end(), exit);
    return () => clearTimeout(timer);
  }, [isLeaving, exit]);

  return isDrawn ? <Layer {...props} isOpen={isOpen} /> : null;
}

function Layer({ isOpen, motion, time, backdrop, place = 'center', label, children, ...props }: ModalLayerProps) {
  const { onDismiss, isRoute = false, isNotice = false } = props;
  const dismiss = (by: 'backdrop' | 'back') => isOpen && onDismiss?.(by);
  const back = useEffectEvent(() => {
    dismiss('back');
    return true;
  });
  useEffect(() => (isRoute || isNotice ? undefined : onBackButton(() => back())), [isRoute, isNotice]);
  // A second tap on what has opened the layer meets the layer itself.
  const isReady = useReady();
  const touchBeside = () => isReady && dismiss('backdrop');
  const { cover } = use(OverlayPlace);
  useEffect(() => (isOpen && !isNotice ? cover() : undefined), [isOpen, isNotice, cover]);

  return (
    <View
      ref={useReadFromStart(isOpen && !isNotice, time.in + (time.delay ?? 0), label)}
      style={StyleSheet.absoluteFill}
      pointerEvents={isNotice ? 'none' : 'auto'}
      role={isNotice ? undefined : 'dialog'}
      aria-modal={isNotice ? undefined : true}
      // Without it an iPhone has no view here, to which VoiceOver could be sent, or which its own gesture could close.
      accessibilityViewIsModal={!isNotice}
      aria-label={label}
      onAccessibilityEscape={() => dismiss('back')}
    >
      {backdrop && (
        <Appear
          isOpen={isOpen}
          motion="fade"
          time={backdrop}
          style={[styles.backdrop, { backgroundColor: backdrop.color }]}
        />
      )}
      <Pressable accessible={false} focusable={false} style={StyleSheet.absoluteFill} onPress={touchBeside} />
      <Appear isOpen={isOpen} motion={motion} time={time} style={[styles.room, styles[place]]} pointerEvents="box-none">
        {children}
      </Appear>
      <KeyboardSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Reaches under the bars of the system. */
  backdrop: { ...StyleSheet.absoluteFill, top: -100, bottom: -100 },
  room: { flex: 1 },
  center: { justifyContent: 'center' },
  bottom: { justifyContent: 'flex-end' },
});
