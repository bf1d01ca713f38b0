import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertColor, Icon, Menu, NavigationBar, TitleS } from '../../../components/QuorvelDesign';
import { FormPage } from '../../../components/shared/pages/FormPage';
import { t } from '../../../i18n';
import { FeaturePreview } from './features/FeaturePreview';
import { FullScreenModal } from './features/FullScreenModal';
import { ParticipantPermissionModalContent } from './features/ParticipantPermissionModalContent';
import { useOpenSpace } from './features/useOpenSpace';

/** Whether participants may upload contents too. Once they may, that stays. */
export function SpaceSettingsParticipantsPermissionScreen() {
  const { space, turn } = useOpenSpace();
  const [isAsking, setAsking] = useState(false);
  if (!space) return null;
  const isGranted = space.isCocreateActive;
  return (
    <FormPage bar={<NavigationBar hasDivider title={t('D050_040_nav_title_permission')} />}>
      <FeaturePreview feature="participants_permissions" isOn={isGranted} />
      {space.isAdmin && (
        <View style={styles.warning}>
          <Icon name="exclamationOctagon" solid />
          <TitleS shrinkWidth>{t('toast_message_warning_participants_permission')}</TitleS>
        </View>
      )}
      <Menu
        title={{ value: t('D050_040_switch_title_permission') }}
        subTitle={{ value: t('D050_040_switch_description_permission') }}
        button={{
          text: t(isGranted ? 'Word_Allowed' : 'Word_Allow'),
          state: isGranted ? 'disabled' : 'enabled',
          onPress: () => setAsking(true),
        }}
      />
      <FullScreenModal
        isOpen={isAsking}
        title={t('D050_040_dialog_input_placeHolder')}
        onClose={() => setAsking(false)}
      >
        <ParticipantPermissionModalContent
          onPressConfirm={() => {
            setAsking(false);
            void turn('isCocreateActive', true);
          }}
        />
      </FullScreenModal>
    </FormPage>
  );
}

const styles = StyleSheet.create({
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 28,
    backgroundColor: AlertColor['alert-minor'],
  },
});
