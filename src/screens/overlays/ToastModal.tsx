import { useEffect, useEffectEvent } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AlertColor, BodyL, Icon, SubColor, type IconName } from '../../components/QuorvelDesign';
import { deviceInfo } from '../../services/deviceInfo';
import type { RouteParams, RouteProps } from '../../services/navigation/routes';
import { useLeave } from '../../services/navigation/useLeave';

type ToastProps = RouteParams['ToastModal']['toastProps'];
type Look = { fill: string; icon: IconName; ink?: 'neutral-10' };

const LIFE = 5000;

const looks: Record<NonNullable<ToastProps['type']>, Look> = {
  normal: { fill: SubColor['sub-blue'], icon: 'information' },
  success: { fill: AlertColor['alert-normal'], icon: 'checkCircle' },
  error: { fill: AlertColor['alert-critical'], icon: 'xmarkOctagon' },
  warning: { fill: AlertColor['alert-minor'], icon: 'exclamationTriangle', ink: 'neutral-10' },
};

function spaceBelow({ bottomMargin, hasTabBar = false }: ToastProps) {
  const { isIphoneX, safeAreaBottomSpace } = deviceInfo;
  if (bottomMargin) return bottomMargin;
  if (hasTabBar) return safeAreaBottomSpace + 70;
  return isIphoneX ? safeAreaBottomSpace + 8 : 24;
}

/** A toast that is a screen of its own; it goes back by itself, or at a tap above it. */
export function ToastModal({ route }: RouteProps<'ToastModal'>) {
  const { toastProps } = route.params;
  const { fill, icon, ink = 'neutral-100' } = looks[toastProps.type ?? 'normal'];
  const leave = useLeave();
  const end = useEffectEvent(leave);
  useEffect(() => {
    const timer = setTimeout(() => end(), LIFE);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View style={[styles.screen, { paddingBottom: spaceBelow(toastProps) }]}>
      <Pressable accessible={false} focusable={false} style={styles.above} onPress={leave} />
      <View accessibilityRole="alert" style={[styles.pill, { backgroundColor: fill }]}>
        <Icon name={icon} color={ink} solid />
        <View style={styles.message}>
          <BodyL color={ink}>{toastProps.message}</BodyL>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 32 },
  above: { flex: 1 },
  pill: { flexDirection: 'row', alignItems: 'center', paddingVertical: 8, paddingHorizontal: 16, borderRadius: 12 },
  message: { flex: 1, marginLeft: 8 },
});
