import type { ReactNode } from 'react';
import { StyleSheet, Text, TouchableOpacity, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { t } from '../../i18n';
import { deviceInfo } from '../../services/deviceInfo';
import type { BasicAlertOptions } from '../../services/overlays/types';
import { ModalLayer } from '../core/ModalLayer';
import { useClosing } from '../core/useClosing';
import { colorStyles, textStyles, viewStyles } from './styles';

interface Props extends Omit<BasicAlertOptions, 'alertMessage' | 'isConfirmAlert'> {
  label: string;
  hasCancel: boolean;
  style: ViewStyle;
  children?: ReactNode;
}

const backdrop = { color: viewStyles.lightBox.backgroundColor, in: 400, out: 300 };
const FADE = { in: 100, out: 300, delay: 50 };

/** The white box with text buttons that both alerts are. */
export function AlertBox({ label, hasCancel, style, children, ...props }: Props) {
  const { isOpen, close, finish } = useClosing(props.closeBasicAlert);
  const dismiss = (by: 'backdrop' | 'back') => {
    if (by === 'back') return close();
    if (!props.isOutsidePressDismissBlock) finish(by, props.pressOutside);
  };
  const button = (
    name: 'cancel' | 'confirm',
    text: string | undefined,
    act?: () => void,
    look?: StyleProp<TextStyle>,
  ) => (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} hitSlop={10} onPress={() => finish(name, act)}>
      <Text style={[look, textStyles.b_15, name === 'confirm' && styles.confirm]}>{text || t(name)}</Text>
    </TouchableOpacity>
  );
  return (
    <ModalLayer isOpen={isOpen} motion="fade" time={FADE} backdrop={backdrop} onDismiss={dismiss} label={label}>
      <View style={[styles.box, style]}>
        {children}
        <View style={styles.buttons}>
          {hasCancel && button('cancel', props.cancelText, props.pressCancel, props.cancelStyle)}
          {button('confirm', props.confirmText, props.pressConfirm, props.confirmStyle)}
        </View>
      </View>
    </ModalLayer>
  );
}

const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    marginTop: 24,
    marginBottom: 24 + deviceInfo.safeAreaBottomSpace,
    borderRadius: 12,
    backgroundColor: colorStyles.white,
  },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-end',
    gap: 24,
    paddingTop: 8,
    paddingBottom: 14,
    paddingHorizontal: 24,
  },
  confirm: { color: colorStyles.red_FF5A5A },
});
