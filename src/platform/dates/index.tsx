import DateTimePicker, { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { useEffect, useEffectEvent, useState } from 'react';
import { Modal, Platform, Pressable, StyleSheet, Text, View } from 'react-native';

import { earliest } from './earliest';
import type { DatePickerProps } from './types';

const notBefore = (minimum: Date | undefined, chosen: Date) => (minimum && chosen < minimum ? minimum : chosen);

/** Android's dialog is no view: opening it is all that there is to do. */
function AndroidPicker(props: DatePickerProps) {
  const open = useEffectEvent(() => {
    const minimum = earliest(props);
    DateTimePickerAndroid.open({
      mode: props.mode,
      value: props.value,
      minimumDate: minimum,
      positiveButton: { label: props.confirmText },
      negativeButton: { label: props.cancelText },
      onChange: ({ type }, chosen) => {
        if (type !== 'set' || !chosen) props.onCancel();
        // The clock knows no minimum.
        else props.onConfirm(notBefore(minimum, chosen));
      },
    });
  });
  const { isOpen, mode } = props;
  useEffect(() => {
    if (!isOpen) return;
    open();
    return () => void DateTimePickerAndroid.dismiss(mode);
  }, [isOpen, mode]);
  return null;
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
          <Pressable role="button" onPress={() => onConfirm(notBefore(least, chosen))}>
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
          onChange={(_, turned) => turned && setChosen(turned)}
        />
      </View>
    </Modal>
  );
}

/** The system's picker of a day or a time. */
export function DatePicker(props: DatePickerProps) {
  if (Platform.OS === 'android') return <AndroidPicker {...props} />;
  return props.isOpen ? <IosSheet {...props} /> : null;
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: 'rgba(0,0,0,0.4)' },
  sheet: { backgroundColor: 'white', paddingBottom: 34, alignItems: 'center' },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
  button: { padding: 16, fontFamily: 'Pretendard-SemiBold', fontSize: 16 },
});
