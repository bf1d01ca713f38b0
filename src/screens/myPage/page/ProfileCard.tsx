import { StyleSheet, View } from 'react-native';

import {
  BodyL,
  BodyM,
  ButtonB,
  Divider,
  icon,
  NeutralColor,
  ProfileImage,
  TitleL,
} from '../../../components/QuorvelDesign';
import { t } from '../../../i18n';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';

interface Props {
  pictureUrl: string;
  name: string;
  email: string | null | undefined;
  message: string | null | undefined;
  /** Stands in for a missing message. */
  noMessage: string;
  editText: string;
  onEdit: () => void;
}

/** Who one is here, and the ways to change it. */
export const ProfileCard = ({ pictureUrl, name, email, message, noMessage, editText, onEdit }: Props) => (
  <>
    <View style={styles.card}>
      <ProfileImage profilePath={pictureUrl} radius={40} style={styles.picture} />
      <TitleL textAlign="center" margin={{ top: 12 }}>
        {name || '이름 없음'}
      </TitleL>
      <BodyM color="neutral-40" textAlign="center">
        {email || '이메일 없음'}
      </BodyM>
      <BodyL color={message ? 'neutral-10' : 'neutral-60'} textAlign="center" margin={{ top: 8 }}>
        {message || noMessage}
      </BodyL>
      <View style={styles.buttons}>
        <ButtonB size="medium" hasBorder text={editText} onPress={onEdit} />
        <ButtonB
          size="medium"
          hasBorder
          icon={{ src: icon('personWithGear') }}
          accessibilityLabel={t('title_bar_account_settings')}
          onPress={() => navigate('MySettingsScreen')}
        />
      </View>
    </View>
    <Divider />
  </>
);

const styles = StyleSheet.create({
  card: { maxWidth: '80%', alignSelf: 'center', paddingTop: 24, paddingBottom: 20 },
  picture: { alignSelf: 'center', borderWidth: 1, borderColor: NeutralColor['neutral-80'] },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 16 },
});
