import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { colorStyles, CourseEnableSwitchRow, textStyles } from '../../../../components/FlatStyles';
import { CImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { CopiedBox } from './CopiedBox';
import { ENTRY_PAGE } from './share';

interface Shared {
  isForAdmins: boolean;
  code: string;
  /** Copies what is made of the code. */
  copy: (textOf: (code: string) => string, what: string) => Promise<void>;
}

const itself = (code: string) => code;
const linkOf = (code: string) => ENTRY_PAGE + code;

const labelsOf = (isForAdmins: boolean) => ({
  code: t(isForAdmins ? 'admin_entrance_code' : 'participant_entrance_code'),
  link: t(isForAdmins ? 'admin_entrance_link' : 'participant_entrance_link'),
});

interface EntryProps extends Shared {
  isActive: boolean;
  onTurn: (isActive: boolean) => Promise<unknown>;
}

export function EntryCode({ isForAdmins, code, copy, isActive, onTurn }: EntryProps) {
  const labels = labelsOf(isForAdmins);
  return (
    <>
      <CourseEnableSwitchRow
        title={t('entry_code_active_inactive')}
        description={t(isActive ? 'entry_code_active' : 'entry_code_inactive')}
        value={isActive}
        onValueChange={(next) => void onTurn(next)}
      />
      {isActive && (
        <>
          <CopiedBox label={labels.code} text={code} onCopy={() => void copy(itself, t('Word_Code'))} />
          <CopiedBox
            label={labels.link}
            prefix={ENTRY_PAGE}
            text={code}
            onCopy={() => void copy(linkOf, t('Word_Link'))}
          />
        </>
      )}
    </>
  );
}

export function ShareButtons({
  isForAdmins,
  copy,
  onReset,
}: Omit<Shared, 'code'> & { onReset: () => Promise<unknown> }) {
  const { run } = useOneAtATime();
  const labels = labelsOf(isForAdmins);
  const both = (code: string) => `${labels.code}: ${code}\n${labels.link}: ${linkOf(code)}`;
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        onPress={() => void copy(both, `${t('Word_Code')}/${t('Word_Link')}`)}
        style={styles.copy}
      >
        <Text style={[textStyles.b_15, styles.copyText]}>
          {t(isForAdmins ? 'copy_admin_entrance' : 'copy_participant_entrance')}
        </Text>
        <CImage src={picture('shareChain')} size="small" />
      </TouchableOpacity>
      <View style={styles.reset}>
        <Text style={textStyles.r_12}>{t('leak_link_question')}</Text>
        <TouchableOpacity accessibilityRole="button" hitSlop={10} onPress={() => void run(onReset)}>
          <Text style={textStyles.b_14}>{t('refresh_text')}</Text>
        </TouchableOpacity>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  copy: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingHorizontal: 16,
    borderRadius: 5,
    backgroundColor: colorStyles.blue_2F80ED,
  },
  copyText: { flex: 1, marginLeft: 18, textAlign: 'center', color: colorStyles.white },
  reset: { alignItems: 'center', gap: 4, paddingVertical: 4 },
});
