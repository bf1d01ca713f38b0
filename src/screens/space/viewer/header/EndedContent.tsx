import { StyleSheet, View } from 'react-native';

import { BodyText2, ButtonA, CImage, HeadingText5, Light } from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { navigateToTab } from '../../../../services/navigation/QuorvelNavigationModule';

const openCommunity = () => navigateToTab('local_navigation_bar_community');

/** In place of a content whose time is over: people go on talking elsewhere. */
export const EndedContent = () => (
  <View style={styles.panel}>
    <CImage src={picture('ILLUSTRATIONS_SMILING_MEDIUM_ACTIVE')} size={{ width: 120, height: 120 }} />
    <HeadingText5 color="white" bold="bold">
      {t('F050_040_blank_title_session_over')}
    </HeadingText5>
    <BodyText2 color="white" textAlign="center">
      {t('F050_040_blank_subTitle_session_over')}
    </BodyText2>
    <ButtonA theme="dark" size="medium" text={t('F050_040_blank_button')} onPress={openCommunity} />
  </View>
);

const styles = StyleSheet.create({
  panel: {
    minHeight: 420,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 32,
    backgroundColor: Light[900],
  },
});
