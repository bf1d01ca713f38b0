import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { deviceInfo } from '../../services/deviceInfo';
import { NeutralColor } from '../core/colors';
import { UnderBar } from '../core/UnderBar';
import { Wheel } from '../core/Wheel';
import { ButtonA } from '../QuorvelDesign/buttons';
import { SheetLayer } from './SheetLayer';

interface Column {
  items: readonly string[];
  selected: string;
  onSelect: (item: string) => void;
}

interface Props {
  isOpen: boolean;
  columns: readonly Column[];
  onDismiss: (by: 'backdrop' | 'back') => void;
  onGone?: () => void;
  label?: string;
  /** Above and below the wheels. */
  header?: ReactNode;
  footer?: ReactNode;
}

/** Wheels side by side that rise from the bottom edge. */
export function PickerSheet({ columns, header, footer, ...layer }: Props) {
  return (
    <SheetLayer {...layer}>
      <View style={[styles.sheet, !footer && { paddingBottom: deviceInfo.safeAreaBottomSpace }]}>
        {header}
        <View style={styles.wheels}>
          {columns.map((column, index) => (
            <Wheel key={index} {...column} label={layer.label} />
          ))}
        </View>
        {footer}
      </View>
      <UnderBar color={NeutralColor['neutral-100']} />
    </SheetLayer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: NeutralColor['neutral-100'],
  },
  wheels: { flexDirection: 'row' },
});

/** Takes what the wheels stand on. */
export const PickerDone = ({ onPress }: { onPress: () => void }) => (
  <ButtonA size="medium" text={t('Word_Done')} margin={beside} onPress={onPress} />
);

const beside = { left: 16, right: 16, bottom: Math.max(34, deviceInfo.safeAreaBottomSpace) };

/** What a wheel shows: the item it was turned to, or the first of them. */
export const oneOf = (items: readonly string[], item: string | undefined) =>
  item !== undefined && items.includes(item) ? item : (items[0] ?? '');
