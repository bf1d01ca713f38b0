import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { TextInputA } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import type { DraggableListHandle } from '../../../../platform/draggableList';
import { useIsKeyboardShown } from '../../../../platform/keyboard';
import { PolicyValue } from '../../../../wire/limits';

interface Props extends Pick<DraggableListHandle, 'raise'> {
  defaultValue?: string;
  onChangeText: (text: string) => void;
  onSubmitEditing: () => void;
  onBlur: () => void;
  hideClearButton?: boolean;
}

/** Where the title of a section is written. */
export function TitleField({ raise, ...props }: Props) {
  const field = useRef<TextInput>(null);
  const raiseField = useEffectEvent(() => field.current && raise(field.current));
  // It may stand in front of the field.
  const hasKeyboard = useIsKeyboardShown();
  useEffect(() => {
    if (!hasKeyboard) return;
    // The list makes room for it with the next drawing.
    const frame = requestAnimationFrame(() => raiseField());
    return () => cancelAnimationFrame(frame);
  }, [hasKeyboard]);
  return (
    <View style={styles.field}>
      <TextInputA
        {...props}
        inputRef={field}
        autoFocus
        size="small"
        returnKeyType="done"
        maxCharacter={PolicyValue.SECTION_NAME_MAX_LENGTH}
        accessibilityLabel={t('Word_Section')}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { flex: 1 } });
