import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { colorStyles, textStyles } from '../../../components/FlatStyles';
import { CImage, NavigationBar } from '../../../components/QuorvelDesign';
import { FormPage } from '../../../components/shared/pages/FormPage';
import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';

const codes = [
  { title: 'invite_title_shareAdmin', level: 'Word_Admin', isAdminEntryCode: true },
  { title: 'invite_title_shareParticipant', level: 'Word_Participant', isAdminEntryCode: false },
] as const;

/**
 * A space has a code for each level: whoever comes with it gets that level. It has to be said: an administrator may take the
 * administrators' code for theirs to hand on to the class.
 */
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
    {codes.map(({ title, level, isAdminEntryCode }) => (
      <TouchableOpacity
        key={title}
        accessibilityRole="button"
        activeOpacity={0.5}
        onPress={() => navigate('SpaceSettingsShareEntryCodeScreen', { isAdminEntryCode })}
        style={styles.code}
      >
        <CImage src={picture('shareLinkCircle')} size="large" />
        <View style={styles.words}>
          <Text style={textStyles.b_16}>{t(title)}</Text>
          <Text style={textStyles.r_14}>{t('code_admits_as', { level: t(level) })}</Text>
        </View>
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
    paddingVertical: 8,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colorStyles.gray_C7C7C7,
  },
  words: { flexShrink: 1, gap: 2, marginLeft: 16 },
});
