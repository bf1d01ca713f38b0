import { StyleSheet, View } from 'react-native';

import { Menu, TitleS } from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { Gradient } from '../../../platform/gradient';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../../state';
import { spaceMenu } from '../spaces/spaceMenu';

/** The invitations into the chosen organisation, at the head of its spaces. */
export function InvitedSpaceList() {
  const invited = useAtomValue(StateAtoms.InstitutesAtom.invitedSpacesAtom)?.selectedInstitute ?? [];
  return (
    <View style={styles.room}>
      <Gradient colors={['#ecf6fe', '#f4effe', '#fdf0f6']} angle={135} style={styles.card}>
        <TitleS margin={{ left: 12, bottom: 4 }}>{t('menu_header_title_invited_new_space')}</TitleS>
        {invited.map((invitationData) => (
          <Menu
            key={invitationData.invitationId}
            {...spaceMenu(invitationData)}
            button={{
              text: t('button_text_check_invitation'),
              overwriteBackgroundColor: 'transparent',
              onPress: () => navigate('HomeSpaceInvitationScreen', { invitationData }),
            }}
          />
        ))}
      </Gradient>
    </View>
  );
}

const styles = StyleSheet.create({
  room: { padding: 12 },
  card: { paddingTop: 16, paddingBottom: 4, borderRadius: 16 },
});
