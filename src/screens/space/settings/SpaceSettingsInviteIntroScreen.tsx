import { StyleSheet, Text, TouchableOpacity } from 'react-native';

import { colorStyles, textStyles } from '../../../components/FlatStyles';
import { CImage, NavigationBar } from '../../../components/QuorvelDesign';
import { FormPage } from '../../../components/shared/pages/FormPage';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';

const codes = [
  { title: 'invite_title_shareAdmin', isAdminEntryCode: true },
  { title: 'invite_title_shareParticipant', isAdminEntryCode: false },
] as const;

/** A space has a code for each level: whoever comes with it gets that level. */
export const SpaceSettingsInviteIntroScreen = () => (
  <FormPage
    bar={
      <NavigationBar
        hasDivider
        title={t('D060_020_010_list_invitationCode')}
        onBackButtonPress={() => navigate('LocalNavigationBar')}
      />
    }
  >
    <Text style={[textStyles.r_14, styles.hint]}>{t('manageFree_invitation_sub')}</Text>
    {codes.map(({ title, isAdminEntryCode }) => (
      <TouchableOpacity
        key={title}
        accessibilityRole="button"
        activeOpacity={0.5}
        onPress={() => navigate('SpaceSettingsShareEntryCodeScreen', { isAdminEntryCode })}
        style={styles.code}
      >
        <CImage src={picture('shareLinkCircle')} size="large" />
        <Text style={[textStyles.b_16, styles.title]}>{t(title)}</Text>
      </TouchableOpacity>
    ))}
  </FormPage>
);

const styles = StyleSheet.create({
  hint: { marginBottom: 22 },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 64,
    marginVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colorStyles.gray_C7C7C7,
  },
  title: { flexShrink: 1, marginLeft: 16 },
});
