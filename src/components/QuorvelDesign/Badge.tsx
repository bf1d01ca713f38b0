import { StyleSheet, View } from 'react-native';

import { t } from '../../i18n';
import { AlertColor } from './colors';
import { LabelM } from './typography';

const widthOf = (count: number) => (count > 99 ? 32 : count >= 10 ? 24 : 16);

/** A small pill with a count or a letter. */
export function Badge({
  text,
  backgroundColor = AlertColor['alert-critical'],
}: {
  text: string | number;
  backgroundColor?: string;
}) {
  return (
    <View style={[styles.pill, { width: widthOf(Number(text)), backgroundColor }]}>
      <LabelM color="neutral-100">{typeof text === 'number' && text > 99 ? '99+' : String(text)}</LabelM>
    </View>
  );
}

/** Tells of something new; a screen reader says so in a word. */
export const NewBadge = () => (
  <View role="img" aria-label={t('name_new')} collapsable={false}>
    <Badge text="N" />
  </View>
);

const styles = StyleSheet.create({
  pill: {
    height: 16,
    borderRadius: 40,
    flexShrink: 0,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
  },
});
