import { StyleSheet, View } from 'react-native';

import { ButtonA, ButtonB, Menu } from '../../../components/QuorvelDesign';
import { logoOrDefault } from '../../../components/shared/spaces/logoOrDefault';
import { t } from '../../../i18n';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { StateAtoms, useAtomValue } from '../../../state';
import type { SpaceInvitationItem } from '../../../wire/records/spaceInvitations';
import { decline, lookAround } from './answerInvitation';

const { InstitutesAtom } = StateAtoms;

/** Organisations that the user doesn't belong to, and that have invited them into a space: each once. */
export function OtherInvitations() {
  const invitations = useAtomValue(InstitutesAtom.invitedSpacesAtom)?.otherInstitute ?? [];
  const known = new Set(useAtomValue(InstitutesAtom.state)?.map(({ id }) => id));
  const first = invitations.filter(({ institute }) => !known.has(institute.id) && known.add(institute.id));
  return first.map((invitation) => <Invitation key={invitation.institute.id} invitation={invitation} />);
}

function Invitation({ invitation }: { invitation: SpaceInvitationItem }) {
  const { plan, institute } = invitation;
  const { running, run } = useOneAtATime<'join' | 'decline'>();
  return (
    <>
      <Menu
        size="medium"
        title={{ value: institute.name, numberOfLine: 1 }}
        subTitle={plan === 'BASIC' ? { value: t('word_free_organization') } : undefined}
        icon={{ src: logoOrDefault(institute.logoUrl), shape: 'squircle' }}
      />
      <View style={styles.answers}>
        <View style={styles.answer}>
          <ButtonB
            size="small"
            isFullWithBtn
            hasBorder
            text={t('button_text_invited_org_list_decline')}
            onPress={() => void run(() => decline(invitation), 'decline')}
          />
        </View>
        <View style={styles.answer}>
          <ButtonA
            size="small"
            isFullWithBtn
            isProgress={running === 'join'}
            text={t('button_text_invited_org_list_check_now')}
            onPress={() => void run(() => lookAround(invitation), 'join')}
          />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  /** In line with the name. */
  answers: { flexDirection: 'row', gap: 8, marginLeft: 56, marginRight: 12, marginBottom: 12 },
  answer: { flex: 1 },
});
