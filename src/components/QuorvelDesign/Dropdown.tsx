import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { NeutralColor } from '../core/colors';
import { Icon } from '../core/Icon';
import { NewTouchableScale } from '../core/touchables';
import { BodyL } from './typography';

interface Props {
  /** Shows until something is chosen. */
  placeholder: string;
  options: readonly string[];
  onSelect: (index: number) => void;
}

/** A field that opens a list to choose from. */
export function Dropdown({ placeholder, options, onSelect }: Props) {
  const [isOpen, setOpen] = useState(false);
  const [chosen, setChosen] = useState<string>();
  return (
    <View>
      <NewTouchableScale
        accessibilityRole="combobox"
        accessibilityLabel={chosen ?? placeholder}
        aria-expanded={isOpen}
        containerStyle={styles.field}
        onPress={() => setOpen(!isOpen)}
      >
        <BodyL numberOfLines={1} fillWidth color={chosen === undefined ? 'neutral-40' : 'neutral-10'}>
          {chosen ?? placeholder}
        </BodyL>
        <Icon name={isOpen ? 'arrowUp' : 'arrowDown'} size={18} />
      </NewTouchableScale>
      {isOpen && (
        <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="handled" style={styles.list}>
          {options.map((option, index) => (
            <NewTouchableScale
              key={index}
              containerStyle={styles.option}
              onPress={() => {
                setChosen(option);
                setOpen(false);
                onSelect(index);
              }}
            >
              <BodyL>{option}</BodyL>
            </NewTouchableScale>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: NeutralColor['neutral-60'],
  },
  list: { maxHeight: 200, marginTop: 4, borderWidth: 1, borderRadius: 12, borderColor: NeutralColor['neutral-80'] },
  option: { justifyContent: 'center', minHeight: 44, paddingHorizontal: 16 },
});
