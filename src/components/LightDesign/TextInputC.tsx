import { useImperativeHandle, useState, type Ref } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { t } from '../../i18n';
import { picture } from '../../pictures';
import { CImage } from '../core/CImage';
import { ButtonColors, ContainerColors, Light } from '../core/colors';
import { oneOf, PickerSheet } from './PickerSheet';
import type { TextInputDHandle } from './TextInputD';
import { BodyText3 } from './typography';

interface Props {
  pickerData: readonly string[];
  defaultItem?: string;
  /** Starts on the first item instead of on none. */
  setDefault?: boolean;
  required?: boolean;
  disabled?: boolean;
  onChangeItem?: (item: string) => void;
  accessibilityLabel?: string;
  ref?: Ref<Omit<TextInputDHandle, 'reset'>>;
}

/** A field in a box whose value is chosen from a wheel. */
export function TextInputC({ pickerData, defaultItem, setDefault, required, disabled, onChangeItem, ...props }: Props) {
  const [chosen, setChosen] = useState(defaultItem ?? (setDefault ? (pickerData[0] ?? '') : ''));
  /** Where the wheel of the open sheet stands. */
  const [turned, setTurned] = useState<string>();
  const isOpen = turned !== undefined;
  const close = () => setTurned(undefined);
  useImperativeHandle(props.ref, () => ({
    getSelectedItem: () => chosen,
    setSelectedItem: setChosen,
    hidePicker: close,
    isPickerVisible: () => isOpen,
  }));

  const confirm = () => {
    if (turned !== undefined) {
      setChosen(turned);
      onChangeItem?.(turned);
    }
    close();
  };
  return (
    <>
      <Pressable
        disabled={disabled}
        onPress={() => pickerData.length > 0 && setTurned(oneOf(pickerData, chosen))}
        accessibilityRole="button"
        accessibilityLabel={props.accessibilityLabel}
        style={[
          styles.box,
          required && !chosen && { borderColor: ButtonColors.light.abnormal },
          disabled && { backgroundColor: ContainerColors.f2f3f7 },
        ]}
      >
        <BodyText3 color={chosen ? 'primary' : 'tertiary'}>{chosen || t('institute_type_placeholder')}</BodyText3>
        <View style={styles.arrow}>
          <CImage src={picture('IC_ARROWS_DOWN_NOR')} size="small" />
        </View>
      </Pressable>
      <PickerSheet
        isOpen={isOpen}
        columns={[{ items: pickerData, selected: turned ?? chosen, onSelect: setTurned }]}
        label={props.accessibilityLabel}
        onDismiss={close}
        header={
          <Pressable accessibilityRole="button" onPress={confirm} style={styles.confirm}>
            <Text style={styles.confirmText}>{t('confirm_button')}</Text>
          </Pressable>
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 40,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: Light[100],
    backgroundColor: ContainerColors.white,
  },
  arrow: { position: 'absolute', top: 10, right: 9 },
  confirm: { alignSelf: 'flex-end', padding: 16 },
  confirmText: { fontFamily: 'Pretendard-Regular', fontSize: 20, color: 'rgb(45,45,45)' },
});
