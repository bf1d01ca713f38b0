import DateTimePicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Modal, Platform, Pressable, StyleSheet, Text, View } from 'react-native';

import { earliest } from './earliest';
import type { DatePickerProps } from './types';

function AndroidDialog(props: DatePickerProps) {
  // Told of anything new, the dialog would go back to the value with which it opened.
  const [asked] = useState(() => {
    const { mode, value, confirmText, cancelText, onConfirm, onCancel } = props;
    return {
      mode,
      value,
      // The clock knows none, and that is well: whoever plans tomorrow may choose the hour first, and then the day.
      minimumDate: earliest(props),
      positiveButton: { label: confirmText },
      negativeButton: { label: cancelText },
      onValueChange: (_: unknown, chosen: Date) => onConfirm(chosen),
      onDismiss: onCancel,
    };
  });
  return <DateTimePicker {...asked} />;
}

function IosSheet({ mode, value, minimum, confirmText, cancelText, onConfirm, onCancel }: DatePickerProps) {
  const [chosen, setChosen] = useState(value);
  const least = earliest({ mode, value, minimum });
  return (
    <Modal transparent animationType="fade" onRequestClose={onCancel}>
      <Pressable style={styles.backdrop} onPress={onCancel} />
      <View style={styles.sheet}>
        <View style={styles.buttons}>
          <Pressable role="button" onPress={onCancel}>
            <Text style={styles.button}>{cancelText}</Text>
          </Pressable>
          <Pressable role="button" onPress={() => onConfirm(least && chosen < least ? least : chosen)}>
            <Text style={styles.button}>{confirmText}</Text>
          </Pressable>
        </View>
        <DateTimePicker
          mode={mode}
          display="spinner"
          value={chosen}
          // The wheels open on it where the value is older, and tell nobody.
          minimumDate={least}
          themeVariant="light"
          textColor="black"
          onValueChange={(_, turned) => setChosen(turned)}
        />
      </View>
    </Modal>
  );
}

/** The system's picker of a day or a time, open for as long as it is drawn. */
export const DatePicker = Platform.OS === 'android' ? AndroidDialog : IosSheet;

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.4)' },
  sheet: { backgroundColor: 'white', paddingBottom: 34, alignItems: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  button: { padding: 16, fontFamily: 'Pretendard-SemiBold', fontSize: 16 },
});
