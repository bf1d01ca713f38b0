import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { ButtonB, CaptionText1, SubtitleText1 } from '../../../../components/LightDesign';
import { ProfileImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { useMemberProfile } from '../../../../services/institutes/instituteProfiles';
import { formatDate } from '../../../../services/TimeManager';
import type { CourseIntegrationsResponseDto } from '../../../../wire/records/spaceIntegrations';

interface Props {
  account: CourseIntegrationsResponseDto['myData'];
  state: ComponentProps<typeof ButtonB>['state'];
  onPress: () => void;
}

const describe = ({ email, createdAt }: NonNullable<Props['account']>) =>
  t('D060_020_030_list_myAccount_connectedDescription', {
    email,
    date: formatDate(createdAt, { ko: 'YYYY년 MM월 DD일', en: 'MMMM. D, YYYY' }),
  });

export function MyHostAccount({ account, state, onPress }: Props) {
  const profile = useMemberProfile();
  return (
    <View style={styles.block}>
      <ProfileImage profilePath={profile?.pictureUrl} radius={20} />
      <SubtitleText1 bold="bold">{profile?.displayName}</SubtitleText1>
      <CaptionText1 color="secondary">
        {account ? describe(account) : t('D060_020_030_list_myAccount_description')}
      </CaptionText1>
      <View style={styles.button}>
        <ButtonB
          size="medium"
          text={t(account ? 'D060_020_030_list_myAccount_disconnect' : 'D060_020_030_list_myAccount_connect')}
          textColor={account ? '#ff3f3f' : '#131417b3'}
          state={state}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, paddingHorizontal: 28, paddingVertical: 12 },
  button: { width: 120 },
});
