import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { ListItemF, type ListItemFHandle } from '../../../components/LightDesign';

interface Props {
  title: string;
  description: string;
  isOn: boolean;
  onTurn: (isOn: boolean) => void;
}

/** A setting whose switch follows the finger, and then what holds. */
export function SwitchRow({ title, description, isOn, onTurn }: Props) {
  const row = useRef<ListItemFHandle>(null);
  useEffect(() => row.current?.setIsToggled(isOn));
  return (
    <View style={styles.row}>
      <ListItemF ref={row} title={title} description={description} isToggled={isOn} onPress={onTurn} />
    </View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 12 } });
