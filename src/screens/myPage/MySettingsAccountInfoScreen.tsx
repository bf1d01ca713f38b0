import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../api';
import { ButtonB, icon, Menu } from '../../components/QuorvelDesign';
import { MenuItem } from '../../components/shared/lists/MenuItem';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { beginNavigation } from '../../services/navigation/beginNavigation';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { orTell } from '../../services/overlays/tell';
import { StateAtoms, store, useAtomValue } from '../../state';
import type { SignedInUser } from '../../state/UserAtom';
import { explainPassword } from './account/explainPassword';
import { Section } from './account/Section';
import { FixedField } from './FixedField';
import { SettingsPage } from './settings/SettingsPage';

/** An owner can't leave: somebody must be there for what is theirs. */
async function beginDeletion({ id }: SignedInUser) {
  const isStillWanted = beginNavigation();
  const ownerInstituteList = (store.get(StateAtoms.InstitutesAtom.state) ?? []).filter(
    ({ roleType }) => roleType === 'OWNER',
  );
  const { data: spaces } = await ApiModule.User.GET_user_courses(id);
  if (!isStillWanted()) return;
  const ownerSpaceList = spaces.filter(({ myMemberInfo }) => myMemberInfo.isOwner);
  if (ownerInstituteList.length + ownerSpaceList.length > 0)
    navigate('MySettingsDeleteAccountSpaceScreen', { ownerInstituteList, ownerSpaceList });
  else navigate('MySettingsDeleteAccountScreen');
}

/** The account itself, apart from the profiles in organisations. */
export function MySettingsAccountInfoScreen() {
  const user = useAtomValue(StateAtoms.UserAtom.state);
  const { run } = useOneAtATime();
  if (!user) return null;
  const { email, profile, provider } = user;
  const isSso = provider === 'sso';
  const changePassword = () =>
    provider === 'password' ? navigate('MySettingsCheckPasswordScreen') : explainPassword(email ?? '', provider);
  return (
    <SettingsPage title="title_bar_account_info">
      <Section
        title="menu_header_title_user_info"
        action={
          <ButtonB
            size="small"
            hasBorder
            text={t('Word_Edit')}
            onPress={() => navigate('MySettingsEditMasterProfileScreen')}
          />
        }
      >
        <View style={styles.fields}>
          <FixedField title={t('Word_Last_Name')} text={profile?.lastName} />
          <FixedField title={t('Word_First_Name')} text={profile?.firstName} />
          <FixedField title={t('Word_Email')} text={email} />
        </View>
      </Section>
      <Section title="menu_header_title_connect_sso">
        <Menu
          size="small"
          state="disabled"
          disable
          icon={{ src: icon('key', { color: isSso ? 'neutral-10' : 'neutral-60' }) }}
          title={{
            value: t(isSso ? 'menu_title_connecting_to_sso' : 'menu_title_not_connected'),
            color: isSso ? 'neutral-10' : 'neutral-40',
          }}
        />
      </Section>
      <Section title="menu_header_title_security" isLast>
        <MenuItem name="lockWithDots" title={t('menu_title_change_password')} onPress={changePassword} />
        <MenuItem
          name="personWithMinus"
          title={t('menu_title_delete_account')}
          onPress={() => void run(() => orTell(beginDeletion(user)))}
        />
      </Section>
    </SettingsPage>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12, paddingHorizontal: 12 } });
