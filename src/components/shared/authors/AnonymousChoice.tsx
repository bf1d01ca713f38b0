import { Pressable, StyleSheet } from 'react-native';

import { t } from '../../../i18n';
import { choiceAccess, ChoiceMark } from '../../core/choice';
import { BodyM } from '../../QuorvelDesign';

interface Props {
  isOn: boolean;
  /** The place has settled it. */
  isLocked: boolean;
  onChange: (isOn: boolean) => void;
}

/** Lets people write under a nickname. */
export function AnonymousChoice({ isOn, isLocked, onChange }: Props) {
  const choice = { kind: 'checkbox', isOn } as const;
  return (
    <Pressable
      {...choiceAccess(choice)}
      disabled={isLocked}
      hitSlop={12}
      onPress={() => onChange(!isOn)}
      style={styles.row}
    >
      <BodyM color="neutral-40">{t('header_text_anonymous')}</BodyM>
      <ChoiceMark {...choice} isDisabled={isLocked} />
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
