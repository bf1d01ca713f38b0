import { ActivityIndicator, StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { colorStyles, textStyles } from '../../../../components/FlatStyles';
import { CImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { useGoBack } from '../../../../services/navigation/useLeave';

/** Of what an inactive space doesn't allow. */
const PALE = '#c7c7c7';

interface Props {
  title: string;
  /** At the end: what can be done with all of the screen. */
  action?: { text: string; onPress: () => void; isPale: boolean; isBusy?: boolean };
}

/** The head of the survey screens. */
export function FlatBar({ title, action }: Props) {
  const goBack = useGoBack();
  return (
    <View style={styles.bar}>
      <TouchableOpacity accessibilityRole="button" accessibilityLabel={t('name_back')} hitSlop={10} onPress={goBack}>
        <CImage src={picture('backArrow')} />
      </TouchableOpacity>
      <Text accessibilityRole="header" numberOfLines={1} style={[textStyles.b_20, styles.title]}>
        {title}
      </Text>
      {action?.isBusy && <ActivityIndicator accessibilityLabel={t('name_loading')} color={colorStyles.gray_9B9B9B} />}
      {action && !action.isBusy && (
        <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={action.onPress}>
          <Text style={[textStyles.r_16, { color: action.isPale ? PALE : colorStyles.red_FF5A5A }]}>{action.text}</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 56,
    paddingHorizontal: 16,
    backgroundColor: colorStyles.white,
  },
  title: { flex: 1 },
});
