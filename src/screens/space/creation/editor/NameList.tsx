import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonA, TextInputA } from '../../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../../i18n';
import { tell } from '../../../../services/overlays/tell';
import { getNameFromTranslation } from '../../../../services/text/names';
import { Chip } from './parts';

interface Props<Item> {
  items: Item[];
  onChange: (items: Item[]) => void;
  create: (name: string) => Item;
  placeholder: TextKey;
  maxCharacter: number;
  /** Said when the last one is to go, and when a name is there already. */
  lastOne: TextKey;
  taken: TextKey;
}

/** Roles or tags: each goes when it is pressed, and new ones are written below. */
export function NameList<Item extends { translations: { name: string; language: string }[] }>(props: Props<Item>) {
  const { items, onChange } = props;
  const [name, setName] = useState('');
  const remove = (item: Item) => {
    if (items.length === 1) tell(props.lastOne, 'error');
    else onChange(items.filter((one) => one !== item));
  };
  const add = () => {
    if (items.some(({ translations }) => translations.some((one) => one.name === name)))
      return tell(props.taken, 'warning');
    onChange([...items, props.create(name)]);
    return setName('');
  };
  return (
    <>
      <View style={styles.names}>
        {items.map((item, index) => (
          <Chip key={index} name={getNameFromTranslation(item.translations)} onRemove={() => remove(item)} />
        ))}
      </View>
      <View style={styles.line}>
        <View style={styles.fill}>
          <TextInputA
            placeholder={t(props.placeholder)}
            defaultValue={name}
            maxCharacter={props.maxCharacter}
            onChangeText={setName}
          />
        </View>
        <ButtonA size="medium" text={t('Word_Add')} state={name ? 'enabled' : 'disabled'} onPress={add} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  names: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  /** The ring around a focused field lies outside the lines of the page. */
  fill: { flex: 1, marginLeft: -4 },
});
