import { StyleSheet, View } from 'react-native';

import { BarAction, icon, Icon, NeutralColor, NewTouchableScale } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { navigateToTab } from '../../../services/navigation/QuorvelNavigationModule';

interface Props {
  onPressProgress: () => void;
  /** Missing where there is none. */
  previous?: () => void;
  next?: () => void;
}

const stay = () => {};
const backToContents = () => navigateToTab('local_navigation_bar_content');

/** Leads back to the contents, to the progress and to the neighbours. */
export const ViewerBar = ({ onPressProgress, previous, next }: Props) => (
  <View style={styles.bar}>
    <View style={styles.back}>
      <BarAction src={icon('arrowLeft')} accessibilityLabel={t('name_back')} onPress={backToContents} />
    </View>
    <BarAction src={icon('chartDonut')} accessibilityLabel={t('Word_Dashboard')} onPress={onPressProgress} />
    <Neighbour name={t('name_previous')} look="arrowLeft" onPress={previous} />
    <Neighbour name={t('name_next')} look="arrowRight" onPress={next} />
  </View>
);

function Neighbour({ name, look, onPress }: { name: string; look: 'arrowLeft' | 'arrowRight'; onPress?: () => void }) {
  const ink = onPress ? 'neutral-10' : 'neutral-70';
  return (
    <NewTouchableScale
      accessibilityLabel={name}
      disable={!onPress}
      hitSlop={4}
      // Without an end there is a button all the same, so that it can be told to be out of use.
      onPress={onPress ?? stay}
      containerStyle={[styles.neighbour, { borderColor: NeutralColor[ink] }]}
    >
      <Icon name={look} size={18} color={ink} />
    </NewTouchableScale>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 56, paddingHorizontal: 16 },
  back: { flex: 1, alignItems: 'flex-start' },
  neighbour: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 16,
  },
});
