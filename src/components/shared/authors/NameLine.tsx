import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { BodyM } from '../../QuorvelDesign';

interface Props {
  /** The name, in a text of one line that may shrink. */
  children: ReactNode;
  /** What is said about them, such as a role or a date. */
  facts: (string | null | undefined)[];
  /** Of the facts. */
  numberOfLines?: number;
}

/** A name and facts on one line. The facts give way first; a very long name still leaves them some room. */
export const NameLine = ({ children, facts, numberOfLines = 1 }: Props) => {
  const said = facts.filter(Boolean);
  return (
    <View style={styles.line}>
      <View style={styles.name}>{children}</View>
      {said.length > 0 && (
        <View style={styles.facts}>
          <BodyM numberOfLines={numberOfLines} color="neutral-40" margin={{ left: 4 }}>
            {said.map((fact) => `• ${fact}`).join(' ')}
          </BodyM>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, width: '100%' },
  name: { flexShrink: 1 },
  /** So much that not a hair is taken from a name that has room: it would end in dots. */
  facts: { flexShrink: 1e6, minWidth: 72 },
});
