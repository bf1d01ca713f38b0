import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View, type TextInput } from 'react-native';

import { TextInputA } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import type { DraggableListHandle } from '../../../../platform/draggableList';
import { useIsKeyboardShown } from '../../../../platform/keyboard';
import { tell } from '../../../../services/overlays/tell';
import { PolicyValue } from '../../../../wire/limits';
import type { SectionTasks } from './useSectionTasks';

interface Props extends Pick<DraggableListHandle, 'raise'> {
  tasks: SectionTasks;
  /** Missing for a new section. */
  oldTitle?: string;
}

/** Where the title of a section is written. */
export function TitleField({ tasks: { task, write, finish, cancel }, oldTitle, raise }: Props) {
  const isNew = oldTitle === undefined;
  const change = (title: string) => {
    write(title);
    if (!isNew && title.length === PolicyValue.SECTION_NAME_MAX_LENGTH)
      tell('toast_message_error_limit_section_title', 'error');
  };
  const { isFocused } = useNavigation();
  /** A tap beside the field adds a new section; who goes back before anything is written wants none. */
  const leave = () => (isNew && (task?.text || isFocused()) ? finish() : cancel());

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
        inputRef={field}
        autoFocus
        size="small"
        returnKeyType="done"
        submitBehavior="submit"
        defaultValue={task?.text ?? oldTitle}
        hideClearButton={!isNew}
        maxCharacter={PolicyValue.SECTION_NAME_MAX_LENGTH}
        accessibilityLabel={t('Word_Section')}
        onChangeText={change}
        onSubmitEditing={finish}
        onBlur={leave}
      />
    </View>
  );
}

const styles = StyleSheet.create({ field: { flex: 1 } });
