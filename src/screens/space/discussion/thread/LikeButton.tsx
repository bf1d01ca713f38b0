import { Pressable, StyleSheet } from 'react-native';

import { CImage, LabelM } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { getNumberFormat } from '../../../../services/text/numbers';

interface Props {
  count: number;
  isOn: boolean;
  isMine: boolean;
  onPress: () => void;
}

/** Stands beside a comment, towards the middle of the screen. */
export const LikeButton = ({ count, isOn, isMine, onPress }: Props) => (
  <Pressable
    accessibilityRole="switch"
    accessibilityLabel={`${t('name_like')} ${count || ''}`}
    aria-checked={isOn}
    hitSlop={8}
    onPress={onPress}
    style={[styles.button, isMine && styles.mine]}
  >
    <CImage
      src={picture(
        isOn
          ? 'ILLUSTRATIONS_GRINNING_WITH_HEART_EYES_MEDIUM_ACTIVE'
          : 'Illustrations_Large_Blank_Emoji_GrinningWithHeartEyes_Gray',
      )}
    />
    {count > 0 && <LabelM>{getNumberFormat(count)}</LabelM>}
  </Pressable>
);

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  mine: { flexDirection: 'row-reverse' },
});
