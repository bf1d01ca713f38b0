import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';

import { Bar, BodyL, ButtonB, CImage, icon, Page } from '../../components/QuorvelDesign';
import { FormButton } from '../../components/shared/pages/FormButton';
import { PageFoot } from '../../components/shared/pages/PageFoot';
import { PartyHeadline } from '../../components/shared/spaces/PartyHeadline';
import { t } from '../../i18n';
import { picture } from '../../pictures';
import { leaveApp, onBackButton } from '../../platform/backButton';
import { settings } from '../../platform/settings';
import { openPage } from '../../services/arrivals/UniversalManager';
import { navigate, popToTop } from '../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../state';
import { showAccountSheet } from './account/showAccountSheet';

/** Below lies a home tab with nothing in it. */
const keepHere = () =>
  onBackButton(() => {
    leaveApp();
    return true;
  });

/** Where somebody without an organisation arrives: their first space is one step away. */
export function EmptyInstituteFullScreenModal() {
  const hasOne = Boolean(useAtomValue(StateAtoms.InstitutesAtom.state)?.length);
  useFocusEffect(keepHere);
  // They may hear of it on a screen above this one, such as an invitation.
  useFocusEffect(useCallback(() => void (hasOne && popToTop()), [hasOne]));
  return (
    <Page>
      <Bar
        size="small"
        actionGroup={[
          {
            src: icon('book'),
            accessibilityLabel: t('menu_title_guide'),
            onPress: () => openPage(`${settings.GUIDE_URL}/ko`),
          },
          {
            src: icon('personInCircle'),
            accessibilityLabel: t('menu_header_title_manage_account'),
            onPress: () => showAccountSheet(() => navigate('MySettingsScreen')),
          },
        ]}
      />
      <View style={styles.welcome}>
        <PartyHeadline>{t('headline_text_welcome_quorvel')}</PartyHeadline>
        <BodyL color="neutral-40" textAlign="center" margin={{ top: 8 }}>
          {t('body_text_make_space_together')}
        </BodyL>
      </View>
      <View style={styles.drawing}>
        <CImage src={picture('Illustrations_Large_Blank_Emoji_Quorvel_Color')} size={{ width: 120, height: 120 }} />
      </View>
      <PageFoot>
        <FormButton
          text="button_text_create_space"
          onPress={() => navigate('CreateSpaceSelectPlanFullScreenModal', { hasFreeWorkspace: false })}
        />
        <ButtonB
          size="medium"
          isFullWithBtn
          hasBorder
          text={t('button_text_join_space')}
          onPress={() => navigate('CreateSpaceTypeCodeFullScreenModal')}
        />
      </PageFoot>
    </Page>
  );
}

const styles = StyleSheet.create({
  welcome: { paddingHorizontal: 16, paddingTop: 16 },
  drawing: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
