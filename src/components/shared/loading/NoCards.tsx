import type { ComponentProps, ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Skeleton } from '../../QuorvelDesign';
import { Missing } from './LoadedList';

interface Props extends ComponentProps<typeof Missing> {
  blank: ReactElement;
}

/** Stands where the cards of a tab would: they are on their way, can't be had, or there are none. */
export function NoCards({ of, blank }: Props) {
  if (of.is === 'there') return blank;
  if (of.is === 'failed') return <Missing of={of} />;
  return (
    <View style={styles.cards}>
      {[1, 2, 3].map((card) => (
        <Skeleton key={card} style={styles.card} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 16, paddingHorizontal: 16 },
  card: { height: 160, borderRadius: 16 },
});
