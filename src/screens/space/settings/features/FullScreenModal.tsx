import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationTitleBarA, Page, SheetLayer } from '../../../../components/LightDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';

interface Props {
  isOpen: boolean;
  title: string;
  onClose: () => void;
  children: ReactNode;
}

/** Covers the screen, from the lower edge up. */
export const FullScreenModal = ({ isOpen, title, onClose, children }: Props) => (
  <SheetLayer isOpen={isOpen} label={title} onDismiss={onClose}>
    <View style={styles.fill}>
      <Page>
        <NavigationTitleBarA
          title={{ value: title, bold: 'semi-bold' }}
          navigationIcon={{
            src: picture('IC_NAVIGATION_CLOSE_NOR'),
            size: 'medium',
            onPress: onClose,
            accessibilityLabel: t('name_close'),
          }}
        />
        {children}
      </Page>
    </View>
  </SheetLayer>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
