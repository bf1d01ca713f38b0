import { StyleSheet, View } from 'react-native';

import { AlertColor, Banner, icon, SubColor } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import type { Composer } from './useComposer';

const margin = { left: 16, right: 16, bottom: 12 };

/** Says that the post will be anonymous, or notify everybody. */
export const ComposerBanners = ({ form, edited }: Composer) => (
  <View style={styles.aboveHeader}>
    {form.isEmergency && !edited && (
      <Banner
        title={{ value: t('banner_warning_all_push'), color: 'neutral-10' }}
        icons={[{ src: icon('exclamationOctagon', { solid: true }) }]}
        backgroundColor={AlertColor['alert-minor']}
        margin={margin}
      />
    )}
    {form.isAnonymous && (
      <Banner
        title={t('banner_information_anonymous_post')}
        icons={[{ src: icon('information', { solid: true, color: 'neutral-100' }) }]}
        backgroundColor={SubColor['sub-blue']}
        margin={margin}
      />
    )}
  </View>
);

/** The header's round corners reach up into this room. */
const styles = StyleSheet.create({ aboveHeader: { paddingBottom: 16 } });
