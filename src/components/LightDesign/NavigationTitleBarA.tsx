import { StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { picture } from '../../pictures';
import { CImage, type IconSpec } from '../core/CImage';
import type { TextSegment } from '../core/text';
import { TouchableScale } from '../core/touchables';
import { ButtonText2, SubtitleText1 } from './typography';

type TextAction = Pick<TextSegment, 'value' | 'bold' | 'color' | 'onPress'> & { disable?: boolean };
type Action = IconSpec | TextAction;

interface Props {
  title?: string | TextSegment;
  navigationIcon?: IconSpec;
  /** Without an icon of its own: shows the back arrow and is called by it. */
  onPressNavigate?: () => void;
  /** At most two, at the right. */
  behaviorGroup?: readonly Action[];
  border?: boolean;
}

const isIcon = (action: Action): action is IconSpec => 'src' in action && 'size' in action && 'onPress' in action;

/** A centred title between actions. */
export function NavigationTitleBarA({ title, navigationIcon, onPressNavigate, behaviorGroup = [], border }: Props) {
  if (behaviorGroup.length > 2) throw new Error('NavigationTitleBar behaviorGrop can only contain two icons.');
  const back = onPressNavigate && {
    src: picture('IC_NAVIGATION_LEFT_NOR'),
    onPress: onPressNavigate,
    accessibilityLabel: t('name_back'),
  };
  const left = navigationIcon ?? back;
  return (
    <View style={[styles.bar, border && styles.border]}>
      {title ? (
        <SubtitleText1 accessibilityRole="header" color="primary" bold="semi-bold" numberOfLines={1} shrinkWidth>
          {title}
        </SubtitleText1>
      ) : null}
      {left && (
        <View style={[styles.side, styles.left]}>
          <BarIcon {...left} />
        </View>
      )}
      <View style={[styles.side, styles.right]}>
        {behaviorGroup.map((action, index) =>
          isIcon(action) ? <BarIcon key={index} {...action} /> : <BarText key={index} {...action} />,
        )}
      </View>
    </View>
  );
}

export function BarIcon({ src, size, onPress, disable, accessibilityLabel }: IconSpec) {
  return (
    <TouchableScale
      onPress={onPress}
      disable={disable}
      hitSlop={2}
      accessibilityLabel={accessibilityLabel}
      containerStyle={styles.icon}
    >
      <CImage src={src} size={size} />
    </TouchableScale>
  );
}

function BarText({ value = '', bold, color, onPress, disable }: TextAction) {
  return (
    <TouchableScale onPress={onPress} disable={disable} containerStyle={styles.text}>
      <ButtonText2 color={color} bold={bold}>
        {value}
      </ButtonText2>
    </TouchableScale>
  );
}

const styles = StyleSheet.create({
  bar: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  border: { borderBottomWidth: 1, borderColor: '#f2f3f7' },
  side: { position: 'absolute', top: 0, bottom: 0, flexDirection: 'row', alignItems: 'center', gap: 8 },
  left: { left: 8 },
  right: { right: 8 },
  icon: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  /** Leaves a long title its room on a narrow phone. */
  text: { paddingHorizontal: 8, paddingVertical: 10 },
});
