import { Pressable, StyleSheet } from 'react-native';

import { t } from '../../../i18n';
import { Icon } from '../../QuorvelDesign';

/** Over the lower right corner of a list: leads to its end. */
export const ToEndButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable accessibilityRole="button" accessibilityLabel={t('name_to_end')} onPress={onPress} style={styles.button}>
    <Icon name="arrowDown" />
  </Pressable>
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: 16,
    bottom: 12,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    backgroundColor: 'rgba(224, 226, 231, 0.8)',
  },
});
