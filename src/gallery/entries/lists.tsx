import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonC, Menu } from '../../components/QuorvelDesign';
import { List } from '../../platform/list';
import { wide } from '../entry';

const rowsFrom = (first: number, count: number) => Array.from({ length: count }, (_, index) => first + index);

/** A list to try: a mark that is no part of the data, and rows that come and go. */
function LivingList() {
  const [rows, setRows] = useState(() => rowsFrom(100, 100));
  const [marked, setMarked] = useState(100);
  const [found, setFound] = useState('all');
  const buttons = {
    'Mark the next': () => setMarked((row) => row + 1),
    'Three on top': () => setRows(([first = 0, ...rest]) => [...rowsFrom(first - 3, 4), ...rest]),
    'First one gone': () => setRows(([, ...rest]) => rest),
    'Search even ones': () => {
      setRows((all) => all.filter((row) => row % 2 === 0));
      setFound('even');
    },
  };
  return (
    <View style={styles.frame}>
      <View style={styles.buttons}>
        {Object.entries(buttons).map(([text, onPress]) => (
          <ButtonC key={text} size="small" text={text} onPress={onPress} />
        ))}
      </View>
      <List
        data={rows}
        dataKey={found}
        keyExtractor={String}
        renderItem={({ item }) => (
          <Menu title={{ value: `Row ${item}` }} hasNewBadge={item === marked} onPress={() => {}} />
        )}
        recycleItems
        estimatedItemSize={48}
      />
    </View>
  );
}

export const lists = {
  List: wide({ living: <LivingList /> }),
};

const styles = StyleSheet.create({
  frame: { height: 500 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 8 },
});
