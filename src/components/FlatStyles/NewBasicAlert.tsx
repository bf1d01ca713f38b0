import { ScrollView, StyleSheet, Text, View } from 'react-native';

import type { BasicAlertOptions, BasicAlertWithChildrenOptions } from '../../services/overlays/types';
import { AlertBox } from './AlertBox';
import { textStyles } from './styles';

/** A message with one text button, or two. */
export const NewBasicAlert = ({ alertMessage, isConfirmAlert = false, ...options }: BasicAlertOptions) => (
  <AlertBox {...options} label={alertMessage} hasCancel={isConfirmAlert} style={styles.wide}>
    <ScrollView style={styles.message} alwaysBounceVertical={false}>
      <Text style={textStyles.r_15}>{alertMessage}</Text>
    </ScrollView>
  </AlertBox>
);

/** A narrow box with a title over what the caller draws. */
export const NewBasicAlertWithChildren = ({ children, alertTitle, ...buttons }: BasicAlertWithChildrenOptions) => (
  <AlertBox {...buttons} label={alertTitle} hasCancel={Boolean(buttons.cancelText)} style={styles.narrow}>
    {children ? (
      <View style={styles.content}>
        {alertTitle !== '' && <Text style={[textStyles.b_15, styles.title]}>{alertTitle}</Text>}
        {children}
      </View>
    ) : null}
  </AlertBox>
);

const styles = StyleSheet.create({
  wide: { flexShrink: 1, width: '86%' },
  message: { flexGrow: 0, marginTop: 21, marginBottom: 19, paddingHorizontal: '7%' },
  narrow: { width: 272 },
  content: { paddingTop: 22, paddingBottom: 20, paddingHorizontal: 24 },
  title: { marginBottom: 12 },
});
