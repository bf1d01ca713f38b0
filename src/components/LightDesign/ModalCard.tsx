import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ContainerColors } from '../core/colors';
import { ModalLayer, type ModalLayerProps } from '../core/ModalLayer';
import type { TextContent } from '../core/text';
import { BodyText2, HeadingText6 } from './typography';

interface Props extends Pick<ModalLayerProps, 'isOpen' | 'onDismiss' | 'onGone' | 'label'> {
  backdrop?: string;
  children: ReactNode;
}

const ZOOM = { in: 150, out: 150 };

/** The white card of the light look's dialogs, on its layer. */
export function ModalCard({ backdrop = 'rgba(58,60,68,0.8)', children, ...layer }: Props) {
  return (
    <ModalLayer {...layer} motion="zoom" time={ZOOM} backdrop={{ color: backdrop, in: 300, out: 0 }}>
      <View style={styles.card}>
        <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
          {children}
        </ScrollView>
      </View>
    </ModalLayer>
  );
}

export const CardTitle = ({ children }: { children?: TextContent }) => (
  <View style={styles.title}>
    <HeadingText6 accessibilityRole="header" color="primary" bold="semi-bold">
      {children}
    </HeadingText6>
  </View>
);

/** The grey box of further text. */
export const CardBox = ({ children }: { children: string }) => (
  <View style={styles.box}>
    <BodyText2 color="primary">{children}</BodyText2>
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    marginHorizontal: 16,
    marginVertical: 24,
    paddingHorizontal: 16,
    paddingBottom: 24,
    borderRadius: 12,
    backgroundColor: ContainerColors.white,
  },
  title: { flex: 1 },
  box: { marginTop: 12, padding: 24, borderRadius: 8, backgroundColor: ContainerColors.f2f3f7 },
});
