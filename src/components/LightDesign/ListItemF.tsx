import { useImperativeHandle, useState, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListItemSizeMap } from '../core/sizes';
import { ToggleA } from './ToggleA';
import { CaptionText1, SubtitleText2 } from './typography';

export interface ListItemFHandle {
  isToggleOn: () => boolean;
  /** Moves the switch without telling anybody: to put it back after a refusal. */
  setIsToggled: (isToggled: boolean) => void;
}

interface Props {
  title: string;
  description?: string;
  /** The value at the start; the row keeps its own. */
  isToggled?: boolean;
  /** Called with the new value. */
  onPress?: (isToggled: boolean) => void;
  ref?: Ref<ListItemFHandle>;
}

/** A setting with a switch. */
export function ListItemF({ title, description, isToggled = false, onPress, ref }: Props) {
  const [isOn, setIsOn] = useState(isToggled);
  useImperativeHandle(ref, () => ({ isToggleOn: () => isOn, setIsToggled: setIsOn }));
  const toggle = (next: boolean) => {
    onPress?.(next);
    setIsOn(next);
  };
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <SubtitleText2 color="primary" bold="semi-bold" numberOfLines={2}>
          {title}
        </SubtitleText2>
        <CaptionText1 color="secondary" numberOfLines={2}>
          {description}
        </CaptionText1>
      </View>
      <ToggleA isToggled={isOn} onPressToggle={toggle} accessibilityLabel={title} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: ListItemSizeMap.large },
  texts: { flex: 1, marginRight: 12 },
});
