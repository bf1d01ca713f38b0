import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { t } from '../../i18n';
import { device } from '../../platform/device';
import { timeToRead, useSpoken } from '../../platform/reader';
import { deviceInfo } from '../../services/deviceInfo';
import { useRoomAtFoot } from '../../services/overlays/foot';
import type { ToastOptions } from '../../services/overlays/types';
import { NeutralColor } from '../core/colors';
import { Icon, type IconName } from '../core/Icon';
import { ModalLayer } from '../core/ModalLayer';
import { useClosing } from '../core/useClosing';
import { AlertColor, SubColor } from '../QuorvelDesign/colors';
import { TitleS } from '../QuorvelDesign/typography';
import { colorStyles, textStyles } from './styles';

type Look = { fill: string; icon: IconName; ink: 'neutral-100' | 'neutral-10' };

const looks: Record<NonNullable<ToastOptions['type']>, Look> = {
  complete: { fill: AlertColor['alert-normal'], icon: 'checkCircle', ink: 'neutral-100' },
  error: { fill: AlertColor['alert-critical'], icon: 'xmarkOctagon', ink: 'neutral-100' },
  warning: { fill: AlertColor['alert-minor'], icon: 'exclamationOctagon', ink: 'neutral-10' },
  normal: { fill: SubColor['sub-blue'], icon: 'information', ink: 'neutral-100' },
};

/** Above the buttons or the tabs at the foot of the page, since whoever has read it needs them next. */
function useSpaceBelow() {
  const { isIphoneX, isAndroid, safeAreaBottomSpace, navigationBarHeight } = deviceInfo;
  const foot = useRoomAtFoot();
  if (foot > 0) return foot + 16;
  if (isIphoneX) return safeAreaBottomSpace + 8;
  return isAndroid && !device.hasNotch ? Math.max(16, navigationBarHeight) : 16;
}

/** A short message near the bottom edge. It goes by itself; a snack bar goes at a tap. */
export function NewToastAlert({ closeToastAlert, ...options }: ToastOptions & { closeToastAlert?: () => void }) {
  const { message, isSnackBar = false } = options;
  const { isOpen, close, finish } = useClosing(closeToastAlert);
  const [duration, setDuration] = useState(options.duration || 2000);
  const timeUp = useEffectEvent(close);
  useEffect(() => void timeToRead(duration).then(setDuration), [duration]);
  useEffect(() => {
    if (isSnackBar || !isOpen) return;
    const timer = setTimeout(() => timeUp(), duration);
    return () => clearTimeout(timer);
  }, [isSnackBar, isOpen, duration]);

  useSpoken(message);

  return (
    <ModalLayer
      isNotice={!isSnackBar}
      isOpen={isOpen}
      motion="fade"
      time={{ in: 400, out: 600 }}
      lasts={300}
      place="bottom"
      onDismiss={close}
    >
      {isSnackBar ? <SnackBar {...options} finish={finish} /> : <Pill {...options} />}
    </ModalLayer>
  );
}

function Pill({ type = 'normal', message }: ToastOptions) {
  const { fill, icon, ink } = looks[type];
  return (
    <View
      accessibilityRole="alert"
      pointerEvents="none"
      style={[styles.pill, { backgroundColor: fill, marginBottom: useSpaceBelow() }]}
    >
      <Icon name={icon} color={NeutralColor[ink]} solid />
      <TitleS color={ink} margin={{ left: 8 }} shrinkWidth>
        {message}
      </TitleS>
    </View>
  );
}

function SnackBar({
  message,
  snackBarBtnLabel,
  snackBarAction,
  finish,
}: ToastOptions & Pick<ReturnType<typeof useClosing>, 'finish'>) {
  return (
    <View accessibilityRole="alert" pointerEvents="box-none" style={[styles.bar, { marginBottom: useSpaceBelow() }]}>
      <View pointerEvents="none" style={styles.barText}>
        <Text style={[textStyles.r_14, styles.barMessage]}>{message}</Text>
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        hitSlop={20}
        onPress={() => snackBarAction && finish('action', snackBarAction)}
      >
        <Text style={[textStyles.r_14, styles.barButton]}>{snackBarBtnLabel || t('confirm')}</Text>
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: 30,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 100,
  },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 10,
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderRadius: 5,
    backgroundColor: colorStyles.gray_4B4B4B,
  },
  barText: { flexShrink: 1 },
  barMessage: { color: colorStyles.white },
  barButton: { marginLeft: 16, color: colorStyles.red_FF5A5A },
});
