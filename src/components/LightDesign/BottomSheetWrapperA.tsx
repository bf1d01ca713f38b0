import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { t } from '../../i18n';
import { deviceInfo } from '../../services/deviceInfo';
import { ContainerColors, Light } from '../core/colors';
import { UnderBar } from '../core/UnderBar';
import { SheetLayer } from './SheetLayer';

export interface BottomSheetHandle {
  show: () => void;
  hide: () => void;
  isVisible: () => boolean;
}

interface Props {
  children: ReactNode;
  /** A sheet dragged down this far closes when it is let go. */
  snapPoint?: number;
  /** Under a head of this height a list scrolls. Only above it is the sheet dragged: Android would move both as one. */
  headHeight?: number;
  /** Runs once the sheet has gone. */
  onModalHide?: () => void;
  /** What screen readers call the sheet. */
  label: string;
  ref?: Ref<BottomSheetHandle>;
}

const HANDLE = 32;
const SPRING = { damping: 80, stiffness: 500, overshootClamping: true };

/** A screen's own sheet with a handle; it follows the finger down and closes. */
export function BottomSheetWrapperA({ children, snapPoint, headHeight, onModalHide, label, ref }: Props) {
  const [isOpen, setOpen] = useState(false);
  const offset = useSharedValue(0);
  const hide = () => setOpen(false);
  const show = () => {
    offset.set(0);
    setOpen(true);
  };
  useImperativeHandle(ref, () => ({ show, hide, isVisible: () => isOpen }));

  return (
    <SheetLayer isOpen={isOpen} label={label} onDismiss={hide} onGone={onModalHide}>
      <Sheet offset={offset} snapPoint={snapPoint || 200} headHeight={headHeight} hide={hide}>
        {children}
      </Sheet>
    </SheetLayer>
  );
}

interface SheetProps extends Pick<Props, 'children' | 'headHeight'> {
  snapPoint: number;
  offset: ReturnType<typeof useSharedValue<number>>;
  hide: () => void;
}

function Sheet({ offset, snapPoint, headHeight, hide, children }: SheetProps) {
  const start = useSharedValue(0);
  const drag = Gesture.Pan()
    // Only downwards: what scrolls inside keeps its own way up.
    .activeOffsetY(10)
    .hitSlop(headHeight === undefined ? undefined : { top: 0, height: HANDLE + headHeight })
    .onBegin(({ absoluteY }) => start.set(absoluteY))
    .onUpdate(({ absoluteY }) => offset.set(Math.max(0, absoluteY - start.get())))
    .onEnd(() => {
      const isFar = offset.get() >= snapPoint;
      offset.set(withSpring(isFar ? deviceInfo.size.height : 0, SPRING));
      if (isFar) scheduleOnRN(hide);
    });
  const dragged = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[styles.sheet, dragged]}>
        {/* On Android a tap that no control of the sheet takes closes it too. */}
        <Pressable
          accessible={false}
          focusable={false}
          style={styles.content}
          onPress={deviceInfo.isAndroid ? hide : undefined}
        >
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('name_close')}
            style={styles.strip}
            onPress={hide}
          >
            <View style={styles.bar} />
          </Pressable>
          {children}
        </Pressable>
        <UnderBar color={ContainerColors.white} />
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    marginTop: 104,
    paddingBottom: deviceInfo.safeAreaBottomSpace,
    borderTopLeftRadius: 18,
    borderTopRightRadius: 18,
    backgroundColor: ContainerColors.white,
  },
  content: { flexShrink: 1 },
  strip: { height: HANDLE, alignItems: 'center', justifyContent: 'center' },
  bar: { width: 79, height: 8, borderRadius: 4, backgroundColor: Light[200] },
});
