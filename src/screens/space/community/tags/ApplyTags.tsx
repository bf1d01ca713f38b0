import { StyleSheet, View } from 'react-native';

import { ButtonA, ButtonB } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { useFoot } from '../../../../services/overlays/foot';
import { StateAtoms, store } from '../../../../state';

/** Narrows the posts by the chosen tags. */
export function ApplyTags({ chosen, onClear }: { chosen: number[]; onClear: () => void }) {
  const apply = () => {
    store.set(StateAtoms.SpacesAtom.selectedTagFilter, chosen);
    navigate('LocalNavigationBar');
  };
  const text = t('buttom_text_tag_select');
  const foot = useFoot();
  if (chosen.length < 2)
    return (
      <View onLayout={foot} style={styles.foot}>
        <ButtonB size="medium" hasBorder isFullWithBtn text={text} onPress={apply} />
      </View>
    );
  return (
    <View onLayout={foot} style={styles.foot}>
      <View style={styles.half}>
        <ButtonB size="medium" hasBorder isFullWithBtn text={t('buttom_text_tag_unselect')} onPress={onClear} />
      </View>
      <View style={styles.half}>
        <ButtonA size="medium" isFullWithBtn text={text} onPress={apply} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  foot: { flexDirection: 'row', gap: 8, padding: 16 },
  half: { flex: 1 },
});
