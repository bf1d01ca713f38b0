import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { choiceAccess, ChoiceMark, type Choice } from '../core/choice';
import { CImage, type IconSpec } from '../core/CImage';
import type { TextColor } from '../core/colors';
import { ListItemPaddingVerticalMap, ListItemSizeMap, type ListItemSize } from '../core/sizes';
import type { TextSegment } from '../core/text';
import { TouchableScale } from '../core/touchables';
import { ButtonB } from './buttons';
import { BodyText3, CaptionText1 } from './typography';

type State = 'normal' | 'selected' | 'disabled' | 'abnormal';

interface Props {
  title: string | TextSegment;
  subTitle?: string | TextSegment;
  /** At most three; the first of each side stands next to the text. */
  icons?: readonly IconSpec[];
  size?: ListItemSize;
  /** Chooses the title's colour and the icons' pictures. */
  state?: State;
  textColor?: TextColor;
  /** Its mark stands at the right. */
  choice?: Choice;
  onPress?: () => void;
  /** A button at the right end; the row itself then takes no presses. */
  rightBtnProps?: ComponentProps<typeof ButtonB>;
}

const colors: Record<State, TextColor> = {
  normal: 'secondary',
  selected: 'primary',
  disabled: 'tertiary',
  abnormal: 'abnormal',
};

const iconGap: Record<ListItemSize, number> = {
  small: 8,
  medium: 12,
  large: 12,
  xlarge: 16,
  xxlarge: 16,
  xxxlarge: 16,
};

/** A choice with its mark, or a setting. */
export function ListItemA({ title, subTitle, icons = [], size = 'large', state = 'normal', ...props }: Props) {
  if (icons.length > 3) throw new Error('Only 3 icons can be assigned in ListItemA');
  const { textColor, choice, onPress, rightBtnProps } = props;
  const draw = (side: 'left' | 'right') => {
    const own = icons.filter(({ position = 'left' }) => position === side);
    const drawn = own.map((icon, index) => {
      const gap = index === own.length - 1 ? iconGap[size] : 4;
      const padding = side === 'left' ? { right: gap } : { left: gap };
      return <CImage key={index} src={icon.src} size={icon.size} resize="contain" state={state} padding={padding} />;
    });
    return side === 'left' ? drawn.reverse() : drawn;
  };
  return (
    <TouchableScale
      disable={state === 'disabled'}
      onPress={rightBtnProps ? undefined : onPress}
      {...(choice ? choiceAccess(choice) : { accessibilityState: { selected: state === 'selected' } })}
      containerStyle={[
        styles.row,
        { minHeight: ListItemSizeMap[size], paddingVertical: ListItemPaddingVerticalMap[size] },
      ]}
    >
      {draw('left')}
      <View style={styles.texts}>
        <BodyText3
          color={textColor ?? colors[state]}
          bold={(typeof title === 'object' && title.bold) || 'semi-bold'}
          numberOfLines={2}
          margin={{ right: 12 }}
        >
          {title}
        </BodyText3>
        <CaptionText1 color="secondary" margin={{ right: 12 }}>
          {subTitle}
        </CaptionText1>
      </View>
      {rightBtnProps ? (
        <View style={styles.button}>
          <ButtonB {...rightBtnProps} />
        </View>
      ) : (
        draw('right')
      )}
      {choice && <ChoiceMark {...choice} isDisabled={state === 'disabled'} />}
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 12 },
  texts: { flex: 2 },
  button: { flex: 1 },
});
