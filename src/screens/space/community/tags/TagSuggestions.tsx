import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { LabelL, NeutralColor, NewTouchableScale } from '../../../../components/QuorvelDesign';
import type { TagInput } from './useTagInput';

interface Props {
  tagInput: TagInput;
  style?: StyleProp<ViewStyle>;
}

/** The tags of the space that fit what is typed. */
export const TagSuggestions = ({ tagInput: { suggestions, hint, add }, style }: Props) => (
  <ScrollView keyboardShouldPersistTaps="always" style={[styles.panel, style]}>
    {suggestions.map((name) => (
      <NewTouchableScale key={name} containerStyle={styles.row} onPress={() => add(name)}>
        <LabelL>{name}</LabelL>
      </NewTouchableScale>
    ))}
    {suggestions.length === 0 && hint && (
      <View style={styles.row}>
        <LabelL color="neutral-40">{hint}</LabelL>
      </View>
    )}
  </ScrollView>
);

const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    flexShrink: 1,
    borderTopWidth: 1,
    borderTopColor: NeutralColor['neutral-90'],
    backgroundColor: NeutralColor['neutral-100'],
  },
  row: { justifyContent: 'center', height: 48, paddingHorizontal: 16 },
});
