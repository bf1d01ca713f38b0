import { useState, type Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';

import {
  AlertColor,
  BrandColor,
  freeInstituteLogoGradient,
  freeInstituteLogoGradientKeyList,
} from '../../../../components/QuorvelDesign';
import { Gradient } from '../../../../platform/gradient';
import type { SignedInUser } from '../../../../state/UserAtom';
import { Language } from '../../../../wire/accounts';

const pickColors = () => {
  const key = freeInstituteLogoGradientKeyList[Math.floor(Math.random() * freeInstituteLogoGradientKeyList.length)];
  return freeInstituteLogoGradient[key ?? ''] ?? [BrandColor.red, AlertColor['alert-major']];
};

/** The logo of a new organisation. It lies under the page: what is transparent could not be captured. */
export function InstituteLogo({ user, ref }: { user: SignedInUser; ref: Ref<View> }) {
  const [colors] = useState(pickColors);
  const name = user.language === Language.Korean ? user.profile?.lastName : user.profile?.firstName;
  return (
    <View
      ref={ref}
      collapsable={false}
      aria-hidden
      importantForAccessibility="no-hide-descendants"
      style={styles.place}
    >
      <Gradient colors={colors} angle={130} style={styles.logo}>
        <Text allowFontScaling={false} style={styles.initial}>
          {Array.from(name ?? '')[0]}
        </Text>
      </Gradient>
    </View>
  );
}

const edges = { width: 80, height: 80 };

const styles = StyleSheet.create({
  place: { position: 'absolute', ...edges },
  logo: { ...edges, alignItems: 'center', justifyContent: 'center' },
  initial: { fontFamily: 'Pretendard-SemiBold', fontSize: 45, lineHeight: 52, color: 'white' },
});
