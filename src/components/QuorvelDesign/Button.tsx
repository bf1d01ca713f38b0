import { useLayoutEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';

import { CImage, type IconSpec } from '../core/CImage';
import type { TextColor } from '../core/colors';
import { extractMargin, extractPadding, type Sides } from '../core/sides';
import { asSegment, type TextSegment } from '../core/text';
import { MainPart, NewTouchableScale, PRESS } from '../core/touchables';
import { LabelL, LabelM } from './typography';

export type ButtonState = 'enabled' | 'pressed' | 'selected' | 'disabled' | 'progress';

export interface ButtonProps {
  text?: string | TextSegment;
  /** "medium" is the large form, anything else the small one. */
  size?: 'small' | 'medium' | 'large';
  state?: ButtonState;
  /** A spinner takes the place of the content, and no taps are taken. */
  isProgress?: boolean;
  icon?: IconSpec;
  margin?: Sides;
  onPress?: () => void;
  isFullWithBtn?: boolean;
  /** For a button without a text. */
  accessibilityLabel?: string;
}

/** What a kind of button decides about its look in its present state. */
export interface ButtonLook {
  /** The ground at rest, and at the peak of a press. */
  normalColor?: string;
  activeColor?: string;
  /** A ground that shows no press. */
  fixedColor?: string;
  borderColor?: string;
  labelColor: TextColor;
  /** Without a height the label has room above and below instead. */
  height?: number;
}

/** A nervous finger's second tap may act when the work of the first has ended: it asks for the same once more. */
function useOnce(isProgress: boolean, onPress?: () => void) {
  const endedAt = useRef(-Infinity);
  useLayoutEffect(() => {
    if (!isProgress) return undefined;
    return () => {
      endedAt.current = performance.now();
    };
  }, [isProgress]);
  return onPress && (() => performance.now() - endedAt.current >= PRESS && onPress());
}

/** The frame that the buttons of this look share. */
export function Button({ look, ...props }: ButtonProps & { look: ButtonLook }) {
  const { text, size, state, isProgress = false, icon, isFullWithBtn } = props;
  const press = useOnce(isProgress, props.onPress);
  const label = asSegment(text);
  const isMedium = size === 'medium';
  const Label = isMedium ? LabelL : LabelM;
  const isIconRight = icon?.position === 'right';

  let above = isMedium ? 10 : 8;
  // So much that only a second line of the label makes the button taller.
  if (look.height) above = isMedium && isFullWithBtn ? 6 : 0;
  const room: ViewStyle = label.value
    ? labelRoom(isMedium, icon && (isIconRight ? 'right' : 'left'), above)
    : { padding: isMedium ? 8 : 7 };
  const picture = icon && <CImage src={icon.src} size={icon.size} state={state} />;
  const words = label.value ? (
    <Label
      color={look.labelColor}
      shrinkWidth
      textAlign="center"
      margin={icon && { left: isIconRight ? 0 : 8, right: isIconRight ? 8 : 0 }}
    >
      {label}
    </Label>
  ) : null;
  const isIconControl = isIconRight && Boolean(icon.onPress);
  const content = isIconControl ? (
    <>
      <MainPart style={styles.words}>{words}</MainPart>
      <TouchableOpacity onPress={icon.onPress} accessibilityRole="button" accessibilityLabel={icon.accessibilityLabel}>
        {picture}
      </TouchableOpacity>
    </>
  ) : (
    <>
      {!isIconRight && picture}
      {words}
      {isIconRight && picture}
    </>
  );

  const edge = look.height ? (44 - look.height) / 2 : 0;
  const button = (
    <NewTouchableScale
      disable={state === 'disabled' || isProgress}
      onPress={press}
      normalColor={look.normalColor}
      activeColor={look.activeColor}
      hitSlop={{ top: edge, bottom: edge }}
      accessibilityLabel={props.accessibilityLabel ?? (label.value || icon?.accessibilityLabel)}
      aria-busy={isProgress}
      holdsControls={isIconControl}
      containerStyle={[
        styles.box,
        { borderColor: look.borderColor },
        // A long label may take a second line where nothing stands beside it.
        isFullWithBtn ? { minHeight: look.height } : { height: look.height },
        look.fixedColor !== undefined && { backgroundColor: look.fixedColor },
        room,
        isFullWithBtn ? styles.full : extractMargin(props.margin),
      ]}
    >
      {isProgress ? (
        <>
          {/* Keeps the button as wide as it was. */}
          <View style={styles.hidden} aria-hidden pointerEvents="none">
            {content}
          </View>
          <ActivityIndicator aria-hidden size="small" color="grey" style={StyleSheet.absoluteFill} />
        </>
      ) : (
        content
      )}
    </NewTouchableScale>
  );
  // The full width counts the margins in.
  return isFullWithBtn && props.margin !== undefined ? (
    <View style={[styles.full, extractPadding(props.margin)]}>{button}</View>
  ) : (
    button
  );
}

function labelRoom(isMedium: boolean, icon: 'left' | 'right' | undefined, paddingVertical: number): ViewStyle {
  if (!icon) return { paddingVertical, paddingHorizontal: isMedium ? 24 : 16 };
  if (isMedium) return { paddingVertical, paddingLeft: 16, paddingRight: 24 };
  return icon === 'left'
    ? { paddingVertical, paddingLeft: 12, paddingRight: 16 }
    : { paddingVertical, paddingLeft: 16, paddingRight: 12 };
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 12 },
  words: { flexShrink: 1 },
  full: { width: '100%' },
  hidden: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, opacity: 0 },
});
