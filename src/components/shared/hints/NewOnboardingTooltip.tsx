import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { deviceInfo } from '../../../services/deviceInfo';
import { Icon } from '../../core/Icon';
import { ButtonText2, TouchableScale } from '../../LightDesign';
import { LabelL, NeutralColor } from '../../QuorvelDesign';
import { CoachMark, type CoachMarkButtons, type CoachMarkProps } from './CoachMark';

/** The coach mark in the current look; it can be closed on every page. */
export function NewOnboardingTooltip({ width, ...props }: CoachMarkProps & { width?: number }) {
  return (
    <CoachMark
      {...props}
      fill="rgba(35,36,39,0.85)"
      pointer="rgba(35,36,39,0.8)"
      radius={16}
      style={{ width: width ?? deviceInfo.size.width - 32, left: 16 }}
      Buttons={Buttons}
    />
  );
}

function Buttons({ page, isLast, dismiss, goBack, goOn }: CoachMarkButtons) {
  const close = (
    <White onPress={dismiss} isText>
      <ButtonText2 color={NeutralColor['neutral-10']} bold="bold">
        {t('F010_040_tooltip_button')}
      </ButtonText2>
    </White>
  );
  if (isLast) return <View style={[styles.row, styles.end]}>{close}</View>;
  return (
    <View style={styles.row}>
      <TouchableScale
        onPress={dismiss}
        normalColor="transparent"
        activeColor="transparent"
        hitSlop={6}
        containerStyle={styles.skip}
      >
        <LabelL color="neutral-100">{t('F010_040_tooltip_skip')}</LabelL>
      </TouchableScale>
      <View style={styles.side}>
        <White name={t('name_previous')} onPress={goBack}>
          <Icon name="arrowLeft" size={18} color={page === 0 ? 'neutral-40' : undefined} />
        </White>
        <White name={t('name_next')} onPress={goOn}>
          <Icon name="arrowRight" size={18} />
        </White>
        {close}
      </View>
    </View>
  );
}

interface WhiteProps {
  onPress: () => void;
  isText?: boolean;
  name?: string;
  children: ReactNode;
}

const White = ({ isText, name, ...props }: WhiteProps) => (
  <TouchableScale
    {...props}
    accessibilityLabel={name}
    hitSlop={4}
    containerStyle={[styles.white, isText && styles.text]}
  />
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginTop: 12 },
  end: { justifyContent: 'flex-end' },
  side: { flexDirection: 'row', gap: 8 },
  skip: {
    width: 57,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 12,
    borderColor: 'white',
  },
  white: { padding: 7, borderRadius: 12 },
  text: { paddingHorizontal: 16, paddingVertical: 6 },
});
