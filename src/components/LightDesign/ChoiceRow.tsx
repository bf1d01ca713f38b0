import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { choiceAccess, ChoiceMark, type Choice } from '../core/choice';
import { TouchableScale } from '../core/touchables';

interface Props extends Choice {
  onPress: () => void;
  /** The text, which the mark stands before. */
  children: ReactNode;
}

export const ChoiceRow = ({ onPress, children, ...choice }: Props) => (
  <TouchableScale {...choiceAccess(choice)} onPress={onPress} containerStyle={styles.row}>
    <ChoiceMark {...choice} />
    {children}
  </TouchableScale>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
});
