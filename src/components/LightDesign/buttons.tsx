import { ActivityIndicator, StyleSheet, View, type ViewStyle } from 'react-native';

import type { IconSpec } from '../core/CImage';
import { ButtonColors, ContainerColors, TextColors, type TextColor, type Theme } from '../core/colors';
import { extractMargin, type Sides } from '../core/sides';
import { ButtonSizeMap, type ButtonSize } from '../core/sizes';
import { asSegment, type TextSegment } from '../core/text';
import { TouchableScale } from '../core/touchables';
import { IconButton } from './IconButton';
import { ButtonText1, ButtonText2 } from './typography';
import { useTrailing } from './useTrailing';

export interface ButtonProps {
  text?: string | TextSegment;
  size?: ButtonSize;
  /** "progress" shows a spinner and takes no taps; "abnormal" warns. */
  state?: 'normal' | 'progress' | 'disabled' | 'abnormal';
  theme?: Theme;
  /** Drawn only with a `position`. */
  icon?: IconSpec;
  textColor?: TextColor;
  onPress?: () => void;
}

interface Look {
  /** The colour of label and spinner. */
  color: TextColor;
  box?: ViewStyle;
  activeScale?: number;
}

/** Gives a button of this look its frame: a row with label, icon and spinner that shrinks when it is tapped. */
function withButton<Props extends ButtonProps>(lookOf: (props: Props, theme: Theme) => Look) {
  return function FullWidthButton(props: Props) {
    const { state, theme = 'light', size, text, icon } = props;
    const { color, box, activeScale } = lookOf(props, theme);
    const isProgress = state === 'progress';
    const isDisabled = state === 'disabled';
    const Label = size === 'small' || size === 'medium' ? ButtonText2 : ButtonText1;
    const height = size && ButtonSizeMap[size];
    const picture = (side: 'left' | 'right') =>
      icon?.position === side && <ButtonIcon icon={icon} disable={isDisabled} />;
    return (
      <TouchableScale
        disable={isDisabled || isProgress}
        onPress={props.onPress}
        activeScale={activeScale}
        accessibilityLabel={asSegment(text).value}
        aria-busy={isProgress}
        containerStyle={[styles.box, { height, maxHeight: height }, box]}
      >
        {isProgress ? (
          <ActivityIndicator aria-hidden size="small" color={colorOf(color, theme)} />
        ) : (
          <>
            {picture('left')}
            <Label color={color} theme={theme} bold="semi-bold" shrinkWidth>
              {text}
            </Label>
            {picture('right')}
          </>
        )}
      </TouchableScale>
    );
  };
}

const colorOf = (color: TextColor, theme: Theme) => {
  const colors: Record<string, string> = TextColors[theme];
  return colors[color] ?? color;
};

function ButtonIcon({ icon, disable }: { icon: IconSpec; disable: boolean }) {
  const press = useTrailing(icon.onPress);
  return (
    <View style={icon.position === 'left' ? styles.leftIcon : styles.rightIcon}>
      <IconButton {...icon} disable={disable} onPress={icon.onPress && press} />
    </View>
  );
}

interface FilledProps extends ButtonProps {
  /** Replaces the fill of a state. */
  backgroundColor?: { normal?: string; disabled?: string; abnormal?: string };
  margin?: Sides;
}

/** The filled button. */
export const ButtonA = withButton<FilledProps>(({ state, textColor, backgroundColor, margin }, theme) => {
  const { primary, tertiary, abnormal } = ButtonColors[theme];
  const fills = { normal: primary, disabled: tertiary, abnormal, ...backgroundColor };
  const fill = fills[state === 'disabled' || state === 'abnormal' ? state : 'normal'];
  return {
    color: textColor ?? (state === 'disabled' ? 'secondary' : ContainerColors.white),
    box: { ...extractMargin(margin), borderRadius: 8, backgroundColor: fill },
  };
});

/** The outlined button. */
export const ButtonB = withButton<ButtonProps>(({ state, textColor }, theme) => {
  const { tertiary, abnormal } = ButtonColors[theme];
  const { primary, secondary } = TextColors[theme];
  const byState = { disabled: tertiary, abnormal, normal: undefined, progress: undefined }[state ?? 'normal'];
  const own = textColor?.startsWith('#') ? textColor : undefined;
  const color = own ?? byState ?? (theme === 'light' ? secondary : primary);
  return { color, box: { borderRadius: 8, borderWidth: 2, borderColor: color, backgroundColor: 'transparent' } };
});

/** The button that is only a text. */
export function ButtonC({ onPress, ...props }: ButtonProps & { onPress: () => void }) {
  return <Plain {...props} onPress={useTrailing(onPress)} />;
}

const Plain = withButton<ButtonProps>(({ state, textColor }, theme) => ({
  color:
    textColor ?? (state === 'disabled' ? ButtonColors[theme].tertiary : theme === 'light' ? 'secondary' : 'primary'),
  activeScale: 0.9,
}));

const styles = StyleSheet.create({
  box: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', alignSelf: 'stretch' },
  leftIcon: { marginRight: 10 },
  rightIcon: { marginLeft: 10 },
});
