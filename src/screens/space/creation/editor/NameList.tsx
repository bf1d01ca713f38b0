import { StyleSheet, View } from 'react-native';

import { ButtonA, TextInputA } from '../../../../components/QuorvelDesign';
import { t, type TextKey } from '../../../../i18n';
import { tell } from '../../../../services/overlays/tell';
import { getNameFromTranslation } from '../../../../services/text/names';
import { addTyped, removeFrom, type NamedList } from './draft';
import { Chip } from './parts';
import type { SectionProps } from './SpaceSection';

interface Props extends SectionProps {
  list: NamedList;
  placeholder: TextKey;
  maxCharacter: number;
  /** Said when the last one is to go, and when a name is there already. */
  lastOne: TextKey;
  taken: TextKey;
}

/** Roles or tags: each goes when it is pressed, and new ones are written below. */
export function NameList({ draft, edit, list, ...props }: Props) {
  const items = draft[list];
  const name = draft.typed[list] ?? '';
  const remove = (item: (typeof items)[number]) => {
    if (items.length === 1) tell(props.lastOne, 'error');
    else edit((now) => removeFrom(now, list, item));
  };
  const add = () => {
    if (addTyped(draft, list) === draft) tell(props.taken, 'warning');
    else edit((now) => addTyped(now, list));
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
            onChangeText={(text) => edit((now) => ({ typed: { ...now.typed, [list]: text } }))}
          />
        </View>
        <ButtonA
          size="medium"
          text={t('Word_Add')}
          accessibilityLabel={`${t('Word_Add')}, ${t(props.placeholder)}`}
          state={name.trim() ? 'enabled' : 'disabled'}
          onPress={add}
        />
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
