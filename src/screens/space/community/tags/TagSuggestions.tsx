import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useReady } from '../../../../components/core/useReady';
import { LabelL, NeutralColor, NewTouchableScale } from '../../../../components/QuorvelDesign';
import type { TagInput } from './useTagInput';

interface Props {
  tagInput: TagInput;
  style?: StyleProp<ViewStyle>;
}

/** The tags of the space that fit what is typed. */
export function TagSuggestions({ tagInput: { tagNames, suggestions, hint, add }, style }: Props) {
  // They come under the finger that wants to add a tag, and move up when it has chosen one.
  const isReady = useReady(tagNames.length);
  return (
    <ScrollView keyboardShouldPersistTaps="always" style={[styles.panel, !isReady && styles.resting, style]}>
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
}

const styles = StyleSheet.create({
  panel: {
    flexGrow: 0,
    flexShrink: 1,
    borderTopWidth: 1,
    borderTopColor: NeutralColor['neutral-90'],
    backgroundColor: NeutralColor['neutral-100'],
  },
  resting: { pointerEvents: 'none' },
  row: { justifyContent: 'center', height: 48, paddingHorizontal: 16 },
});
