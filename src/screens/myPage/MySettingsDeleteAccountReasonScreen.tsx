import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { ring } from '../../components/core/sides';
import { SubtitleText1, TextInputA } from '../../components/LightDesign';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { orTell } from '../../services/overlays/tell';
import { toggle } from '../../services/toggle';
import { useUnsent } from '../../services/writing/unsent';
import type { DeletedUserCategory } from '../../wire/accounts';
import { CheckRow } from './deletion/CheckRow';
import { deleteAccount } from './deletion/deleteAccount';
import { DeletionPage } from './deletion/DeletionPage';

const reasons = [
  ['END_OF_COURSE', 'H010_070_A090_3_selectItem_1'],
  ['ENROLL', 'H010_070_A090_3_selectItem_2'],
  ['NOT_EXPECTED', 'H010_070_A090_3_selectItem_3'],
  ['ERROR', 'H010_070_A090_3_selectItem_4'],
  ['ETC', 'H010_070_A090_3_selectItem_5'],
] as const;

export function MySettingsDeleteAccountReasonScreen() {
  const [checked, setChecked] = useState<readonly DeletedUserCategory[]>([]);
  const [details, setDetails] = useState('');
  const { isBusy, run } = useOneAtATime();
  const isOther = checked.includes('ETC');
  useUnsent(isOther && details !== '');
  const remove = () =>
    deleteAccount(
      reasons
        .filter(([category]) => checked.includes(category))
        .map(([category]) => ({ category, from: 'SELF', ...(category === 'ETC' && { data: { details } }) })),
    );
  return (
    <DeletionPage
      action="Word_Delete"
      isReady={checked.length > 0 && (!isOther || details !== '')}
      isBusy={isBusy}
      onPress={() => void run(() => orTell(remove()))}
    >
      <SubtitleText1 color="primary" bold="semi-bold" margin={{ bottom: 12 }}>
        {t('H010_070_A090_3_title')}
      </SubtitleText1>
      {reasons.map(([category, text]) => (
        <CheckRow
          key={category}
          text={t(text)}
          isChecked={checked.includes(category)}
          onToggle={() => setChecked((all) => toggle(all, category))}
        />
      ))}
      {isOther && (
        <TextInputA
          multiline
          hideClearButton
          margin={ring}
          style={styles.details}
          placeholder={t('H010_070_A090_3_input_placeholder')}
          defaultValue={details}
          onChangeText={setDetails}
        />
      )}
    </DeletionPage>
  );
}

const styles = StyleSheet.create({ details: { height: 136 } });
