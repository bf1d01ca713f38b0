import { StyleSheet, View } from 'react-native';

import { Blank, NeutralColor, Page } from '../../../components/QuorvelDesign';
import { SpaceTopBar } from '../../../components/shared/spaces/SpaceTopBar';
import { t } from '../../../i18n';

/** Insights need a large screen; here people only learn where to find them. */
export const SpaceAnalyticsTabScreen = () => (
  <Page reachesEdge>
    <SpaceTopBar />
    <View style={styles.ground}>
      <Blank subTitle_1={t('blank_subTitle_1_analytics')} />
    </View>
  </Page>
);

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: NeutralColor['neutral-90'] } });
