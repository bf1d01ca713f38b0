import { Bar, Page } from '../../components/QuorvelDesign';
import { t } from '../../i18n';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { getDisplayName } from '../../services/text/names';
import { StateAtoms, useAtomValue } from '../../state';
import { ProfileCard } from './page/ProfileCard';
import { SupportMenu } from './page/SupportMenu';

/** The same page for somebody without an organisation: it shows the account. */
export function MyPageScreenForEmptyInstituteScreen() {
  const { profile, email } = useAtomValue(StateAtoms.UserAtom.state) ?? {};
  return (
    <Page>
      <Bar size="large" hasDivider title={t('Word_More')} />
      <ProfileCard
        pictureUrl={profile?.pictureUrl ?? '0'}
        name={getDisplayName(profile?.firstName, profile?.lastName).trim()}
        email={email}
        message={profile?.message}
        noMessage={t('Word_Status_Message')}
        editText="프로필 수정하기"
        // There is no profile but that of the account.
        onEdit={() => navigate('MySettingsEditMasterProfileScreen')}
      />
      <SupportMenu contactText="쿼르벨에 문의하기" guideText={t('guide_quorvel')} />
    </Page>
  );
}
