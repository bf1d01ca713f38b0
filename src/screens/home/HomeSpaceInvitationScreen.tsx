import { ScrollView, StyleSheet, View } from 'react-native';

import { ApiModule } from '../../api';
import {
  Bar,
  ButtonA,
  ButtonB,
  CImage,
  Icon,
  LabelM,
  NeutralColor,
  Page,
  TitleL,
} from '../../components/QuorvelDesign';
import { t } from '../../i18n';
import { useOneAtATime } from '../../services/loading/useOneAtATime';
import { popToTop } from '../../services/navigation/QuorvelNavigationModule';
import { RouteManager } from '../../services/navigation/RouteManager';
import type { RouteProps } from '../../services/navigation/routes';
import { StateAtoms, store, useAtomValue } from '../../state';
import type { SpaceInvitationItem } from '../../wire/records/spaceInvitations';
import { Permission } from '../../wire/spaces';
import { confirmDecline, decline } from './invitations/confirmDecline';
import { PartyHeadline } from './PartyHeadline';

const { InstitutesAtom } = StateAtoms;

async function join({ id, institute }: SpaceInvitationItem) {
  await ApiModule.Space.POST_invitation_accept(id);
  if (!store.get(InstitutesAtom.state)?.length) popToTop();
  await RouteManager.routeSpace({ spaceId: id, instituteId: institute.id, needGoBack: true, needRefresh: true });
}

/** One invitation into a space, to be joined or declined. */
export function HomeSpaceInvitationScreen({ route }: RouteProps<'HomeSpaceInvitationScreen'>) {
  const { invitationData } = route.params;
  const { name, logoUrl, institute, invitedRole, adminCount, participantCount } = invitationData;
  const hasInstitute = Boolean(useAtomValue(InstitutesAtom.state)?.length);
  const joining = useOneAtATime();
  const declining = useOneAtATime();
  return (
    <Page>
      {/* Who has no organisation yet has nowhere to go back to. */}
      <Bar
        size="large"
        hasDivider
        title={t('navigationBar_title_check_invitation')}
        actionGroup={hasInstitute ? undefined : []}
      />
      <View style={styles.headline}>
        <PartyHeadline>
          {t(invitedRole === Permission.Admin ? 'headline_text_invited_admin' : 'headline_text_invited_participant')}
        </PartyHeadline>
      </View>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.space}>
        {logoUrl && (
          <View style={styles.logo}>
            <CImage src={logoUrl} size={{ width: 80, height: 80 }} resize="cover" />
          </View>
        )}
        <TitleL bold="semi-bold" textAlign="center">
          {name}
        </TitleL>
        <View style={styles.facts}>
          <View style={styles.fact}>
            {institute.logoUrl && <CImage src={institute.logoUrl} size={{ width: 24, height: 24 }} />}
            <LabelM color="neutral-40">{t('word_organization')}</LabelM>
            <LabelM bold="semi-bold" textAlign="center" numberOfLines={2}>
              {institute.name}
            </LabelM>
          </View>
          <View style={styles.fact}>
            <Icon name="people" />
            <LabelM color="neutral-40">{t('Word_Member')}</LabelM>
            <LabelM bold="semi-bold">{String(adminCount + participantCount)}</LabelM>
          </View>
        </View>
      </ScrollView>
      <View style={styles.answers}>
        <ButtonA
          size="medium"
          isFullWithBtn
          isProgress={joining.isBusy}
          text={t('button_text_join_space_invited')}
          onPress={() => void joining.run(() => join(invitationData).catch(() => {}))}
        />
        <ButtonB
          size="medium"
          isFullWithBtn
          hasBorder
          text={t('button_text_decline')}
          isProgress={declining.isBusy}
          onPress={() => confirmDecline(() => void declining.run(() => decline(invitationData).catch(() => {})))}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  /** Narrower than elsewhere: the long lines would run into the drawings beside them. */
  headline: { paddingHorizontal: 4, paddingTop: 16 },
  space: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  logo: { borderRadius: 24, overflow: 'hidden' },
  facts: { flexDirection: 'row', gap: 12 },
  fact: {
    width: 120,
    height: 120,
    padding: 8,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: NeutralColor['neutral-90'],
  },
  answers: { gap: 8, paddingHorizontal: 16, paddingVertical: 12 },
});
