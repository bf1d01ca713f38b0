import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { choiceAccess, ChoiceMark, type Choice } from '../core/choice';
import { CImage, type IconSpec } from '../core/CImage';
import { NeutralColor } from '../core/colors';
import { outOfReach } from '../core/outOfReach';
import { asSegment, type TextSegment } from '../core/text';
import { MainPart, NewTouchableScale } from '../core/touchables';
import { NewBadge } from './Badge';
import { ButtonB, type OutlineProps } from './buttons';
import { BodyM, LabelL } from './typography';

export interface MenuProps {
  /** The least height: 48 or 72. */
  size?: 'small' | 'medium';
  title: TextSegment & { numberOfLine?: number };
  subTitle?: TextSegment;
  /** A paragraph under the row. */
  description?: TextSegment;
  icon?: Partial<IconSpec>;
  /** Stands in the icon's place when that has no picture. */
  iconElement?: ReactElement;
  state?: 'enabled' | 'selected' | 'disabled';
  hasNewBadge?: boolean;
  /** A small button at the right; with a text it alone takes presses. In a list its name says of which row it is. */
  button?: Omit<OutlineProps, 'size' | 'hasBorder'>;
  /** Its mark stands at the right. */
  choice?: Choice;
  /** Stands at the right. */
  children?: ReactNode;
  disable?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
}

const heights = { small: 48, medium: 72 };

/** A row of a menu or a list: picture, title and something at the right. */
export function Menu(props: MenuProps) {
  const { size, title, subTitle, description, icon, state, choice, button, disable, onPress, onLongPress } = props;
  const buttonText = asSegment(button?.text).value;
  const paddingVertical = size ? 0 : subTitle && !description ? 16 : 12;
  const isIconRight = icon?.position === 'right';
  const picture = <MenuIcon icon={icon} iconElement={props.iconElement} />;

  let right: ReactNode = null;
  if (props.hasNewBadge && state !== 'selected')
    right = (
      <View style={styles.badge}>
        <NewBadge />
      </View>
    );
  else if (choice) right = <ChoiceMark {...choice} isDisabled={state === 'disabled'} />;
  else if (props.children) right = props.children;
  else if (isIconRight) right = picture;
  else if (button) right = <ButtonB {...button} size="small" hasBorder={!!buttonText} />;

  const lineStyle = [styles.row, size && { minHeight: heights[size] }];
  const afterIcon = !isIconRight && !!icon?.src && styles.afterIcon;
  const isSentence = subTitle && !title.numberOfLine;
  const main = (
    <>
      <MainPart style={[styles.texts, size && styles.apart, buttonText ? isSentence && styles.sentence : afterIcon]}>
        <LabelL numberOfLines={title.numberOfLine}>{title}</LabelL>
        {subTitle && <BodyM color="neutral-40">{subTitle}</BodyM>}
      </MainPart>
      {right}
    </>
  );
  const line = (
    <>
      {!isIconRight && picture}
      {buttonText ? <View style={[styles.wrapping, afterIcon]}>{main}</View> : main}
    </>
  );
  return (
    <NewTouchableScale
      {...(choice ? choiceAccess(choice) : { accessibilityState: { selected: state === 'selected' } })}
      disable={disable}
      onPress={buttonText ? undefined : onPress}
      onLongPress={buttonText ? undefined : onLongPress}
      holdsControls={Boolean(props.children || button)}
      containerStyle={[
        styles.box,
        { paddingVertical },
        !state && styles.plain,
        state === 'selected' && styles.selected,
        !description && lineStyle,
      ]}
    >
      {/* Lists draw many rows while they scroll, so the box itself is the line where it can be. */}
      {description ? <View style={lineStyle}>{line}</View> : line}
      {description && (
        <View style={styles.row}>
          <BodyM fillWidth color="neutral-40" margin={{ top: 8, right: 8 }}>
            {description}
          </BodyM>
          {/* Keeps the paragraph clear of the column at the right. */}
          <View style={styles.hidden} {...outOfReach(true)} pointerEvents="none">
            {right}
          </View>
        </View>
      )}
    </NewTouchableScale>
  );
}

function MenuIcon({ icon: { src, size, shape } = {}, iconElement }: Pick<MenuProps, 'icon' | 'iconElement'>) {
  if (!src) return iconElement;
  if (shape !== 'squircle') return <CImage src={src} size={size} />;
  return (
    <View style={styles.squircle}>
      <CImage src={src} size={size ?? 'large'} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: 12 },
  plain: { backgroundColor: 'transparent' },
  selected: { backgroundColor: NeutralColor['neutral-90'] },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  /** A button goes under the texts where it would cut them. */
  wrapping: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', rowGap: 8, paddingVertical: 8 },
  /** Takes more lines instead, as long as there is room for a word. */
  sentence: { flexBasis: 70 },
  texts: { flexGrow: 1, flexShrink: 1, marginRight: 8 },
  /** Long titles of two rows don't run together. */
  apart: { paddingVertical: 4 },
  afterIcon: { marginLeft: 12 },
  squircle: { borderRadius: 12, overflow: 'hidden' },
  badge: { marginRight: 2 },
  hidden: { height: 0, opacity: 0 },
});
