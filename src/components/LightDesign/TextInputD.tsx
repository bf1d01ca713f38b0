import { useImperativeHandle, useState, type ReactNode, type Ref } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { picture } from '../../pictures';
import { CImage } from '../core/CImage';
import { oneOf, PickerDone, PickerSheet } from './PickerSheet';
import { SubtitleText2 } from './typography';

interface Props {
  pickerData: readonly string[];
  /** The caller's present value: the field shows it, and a tap beside the sheet returns to it. */
  defaultItem?: string | number;
  /** Told of each item that the wheel is turned to. */
  onChangeItem?: (item: string) => void;
  onPressDone: (item: string) => void;
  /** A second wheel beside the first; another list starts on its first item. */
  subPickerData?: readonly string[];
  subOnChangeItem?: (item: string) => void;
  subOnPressDone?: (item: string) => void;
  /** Takes the place of the field. */
  children?: ReactNode;
  disabled?: boolean;
  onModalHide?: () => void;
  accessibilityLabel?: string;
  ref?: Ref<TextInputDHandle>;
}

export interface TextInputDHandle {
  /** What the wheel stands on, confirmed or not. */
  getSelectedItem: () => string;
  setSelectedItem: (item: string) => void;
  hidePicker: () => void;
  isPickerVisible: () => boolean;
  /** Turns the wheel to the first item. */
  reset: () => void;
}

/** A field whose value is chosen from one or two wheels. */
export function TextInputD({ ref, ...props }: Props) {
  const { pickerData, defaultItem, subPickerData = [], children, disabled, accessibilityLabel } = props;
  const [isOpen, setOpen] = useState(false);
  const [turned, setTurned] = useState<string>();
  const [confirmed, setConfirmed] = useState<string>();
  const [subTurned, setSubTurned] = useState<{ item: string; among: string }>();

  const chosen = defaultItem || confirmed;
  const shown = String(chosen ?? pickerData[0] ?? '');
  const selected = oneOf(pickerData, turned ?? shown);
  const among = subPickerData.join('\n');
  const subSelected = oneOf(subPickerData, subTurned?.among === among ? subTurned.item : undefined);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({
    getSelectedItem: () => selected,
    setSelectedItem: setTurned,
    hidePicker: close,
    isPickerVisible: () => isOpen,
    reset: () => setTurned(undefined),
  }));

  const wheel = {
    items: pickerData,
    selected,
    onSelect: (item: string) => {
      setTurned(item);
      props.onChangeItem?.(item);
    },
  };
  const subWheel = {
    items: subPickerData,
    selected: subSelected,
    onSelect: (item: string) => {
      setSubTurned({ item, among });
      props.subOnChangeItem?.(item);
    },
  };
  const finish = () => {
    props.onPressDone(selected);
    setConfirmed(selected);
    setTurned(undefined);
    if (subPickerData.length > 0) props.subOnPressDone?.(subSelected);
    close();
  };
  return (
    <>
      <TouchableOpacity
        onPress={() => setOpen(true)}
        disabled={disabled}
        accessibilityRole="button"
        // A field of the caller's own may still be empty.
        accessibilityLabel={
          accessibilityLabel && [accessibilityLabel, children ? chosen : shown].filter(Boolean).join(', ')
        }
        activeOpacity={children ? undefined : 1}
      >
        {children ?? (
          <View style={styles.field}>
            <SubtitleText2 color="primary" bold="bold">
              {shown}
            </SubtitleText2>
            <View style={styles.arrow}>
              <CImage src={picture('IC_ARROWS_DOWN_NOR')} size="small" />
            </View>
          </View>
        )}
      </TouchableOpacity>
      <PickerSheet
        isOpen={isOpen}
        columns={subPickerData.length > 0 ? [wheel, subWheel] : [wheel]}
        label={accessibilityLabel}
        onDismiss={(by) => {
          if (by === 'backdrop') setTurned(undefined);
          close();
        }}
        onGone={props.onModalHide}
        footer={<PickerDone onPress={finish} />}
      />
    </>
  );
}

const styles = StyleSheet.create({
  field: { height: 40, flexDirection: 'row', alignItems: 'center' },
  arrow: { position: 'absolute', top: 11, right: 10 },
});
