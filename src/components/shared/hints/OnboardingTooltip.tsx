import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { CImage } from '../../core/CImage';
import { ButtonColors, ButtonText2, Light, TouchableScale } from '../../LightDesign';
import { CoachMark, type CoachMarkButtons, type CoachMarkProps } from './CoachMark';

const NIGHT = Light[800];

/** The dark coach mark. */
export function OnboardingTooltip(props: CoachMarkProps) {
  return <CoachMark {...props} fill={NIGHT} pointer={NIGHT} radius={12} Buttons={Buttons} />;
}

function Buttons({ page, isLast, dismiss, goBack, goOn }: CoachMarkButtons) {
  if (isLast)
    return (
      <View style={[styles.row, styles.end]}>
        <TextButton color={ButtonColors.dark.primary} onPress={dismiss}>
          <ButtonText2 color="white" bold="bold">
            {t('F010_040_tooltip_button')}
          </ButtonText2>
        </TextButton>
      </View>
    );
  const back = picture(page === 0 ? 'IC_NAVIGATION_PREVIOUS_SMALL_INACTIVE' : 'IC_NAVIGATION_PREVIOUS_SMALL_ACTIVE');
  return (
    <View style={styles.row}>
      <TextButton color={NIGHT} onPress={dismiss}>
        <ButtonText2 color="secondary" bold="bold">
          {t('F010_040_tooltip_skip')}
        </ButtonText2>
      </TextButton>
      <View style={styles.arrows}>
        <Arrow name={t('name_previous')} onPress={goBack}>
          <CImage src={back} size="small" />
        </Arrow>
        <Arrow name={t('name_next')} onPress={goOn}>
          <CImage src={picture('IC_NAVIGATION_NEXT_SMALL_ACTIVE')} size="small" />
        </Arrow>
      </View>
    </View>
  );
}

const TextButton = ({ color, ...props }: { color: string; onPress: () => void; children: ReactNode }) => (
  <TouchableScale {...props} normalColor={color} activeColor={color} hitSlop={6} containerStyle={styles.text} />
);

const Arrow = ({ name, ...props }: { name: string; onPress: () => void; children: ReactNode }) => (
  <TouchableScale
    {...props}
    accessibilityLabel={name}
    normalColor={Light[600]}
    activeColor={Light[600]}
    hitSlop={4}
    containerStyle={styles.arrow}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 12 },
  end: { justifyContent: 'flex-end' },
  text: { paddingHorizontal: 16, paddingVertical: 6 },
  arrows: { flexDirection: 'row', gap: 8 },
  arrow: { padding: 7 },
});
