import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withRepeat, withTiming } from 'react-native-reanimated';

import { AlertColor, Icon, LabelM, NeutralColor, NewTouchableScale } from '../../../../components/QuorvelDesign';
import { card } from '../../../../components/shared/posts/cardLook';
import { t } from '../../../../i18n';

interface Props {
  hasTags: boolean;
  /** Somebody wants to send without a tag: it shakes. */
  isMissed: boolean;
  onPress: () => void;
}

const SWING = 70;

export function TagAddButton({ hasTags, isMissed, onPress }: Props) {
  const shift = useSharedValue(0);
  useEffect(() => {
    // An even number of swings ends where it began.
    if (isMissed) shift.set(withDelay(200, withRepeat(withTiming(6, { duration: SWING }), 10, true)));
  }, [isMissed, shift]);
  const shaking = useAnimatedStyle(() => ({ transform: [{ translateX: shift.get() }] }));

  const quiet = isMissed ? AlertColor['alert-critical'] : NeutralColor['neutral-40'];
  return (
    <Animated.View style={shaking}>
      <NewTouchableScale
        onPress={onPress}
        normalColor={NeutralColor['neutral-90']}
        activeColor={NeutralColor['neutral-80']}
        containerStyle={card.chip}
      >
        <Icon name={hasTags ? 'squircleInPlus' : 'crosshatch'} size={18} color={hasTags ? undefined : quiet} />
        <LabelM color={hasTags ? undefined : quiet} margin={{ left: 4 }}>
          {t(hasTags ? 'text_input_text_tag_add' : 'text_input_text_tag_input')}
        </LabelM>
      </NewTouchableScale>
    </Animated.View>
  );
}
