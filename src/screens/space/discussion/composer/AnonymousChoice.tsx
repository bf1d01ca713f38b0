import { Pressable, StyleSheet } from 'react-native';

import { BodyM, CImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';

interface Props {
  isOn: boolean;
  /** The place has settled it. */
  isLocked: boolean;
  onChange: (isOn: boolean) => void;
}

const boxes = {
  free: { on: 'IC_SELECTORS_CHECKER_ACTIVE', off: 'IC_SELECTORS_CHECKER_INACTIVE' },
  locked: { on: 'IC_SELECTORS_CHECKER_SEL_INACTIVE', off: 'IC_SELECTORS_CHECKER_NOR_INACTIVE' },
} as const;

/** Lets people write under a nickname. */
export const AnonymousChoice = ({ isOn, isLocked, onChange }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={isOn}
    disabled={isLocked}
    hitSlop={12}
    onPress={() => onChange(!isOn)}
    style={styles.row}
  >
    <BodyM color="neutral-40">{t('header_text_anonymous')}</BodyM>
    <CImage src={picture(boxes[isLocked ? 'locked' : 'free'][isOn ? 'on' : 'off'])} />
  </Pressable>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 4 } });
