import { ScrollView } from 'react-native';

import { ApiModule } from '../../api';
import { Bar, Page } from '../../components/QuorvelDesign';
import { Missing } from '../../components/shared/loading/LoadedList';
import { t } from '../../i18n';
import { instituteProfiles, memberProfileIn } from '../../services/institutes/instituteProfiles';
import { useSource } from '../../services/loading/useSource';
import { navigate } from '../../services/navigation/QuorvelNavigationModule';
import { StateAtoms, useAtomValue } from '../../state';
import type { InstituteActivitiesDto } from '../../wire/records/institutes';
import { Counts } from './page/Counts';
import { ProfileCard } from './page/ProfileCard';
import { SupportMenu } from './page/SupportMenu';

/** The fourth tab: the user as the chosen organisation sees them, or else the account. */
export function MyPageScreen() {
  const institute = useAtomValue(StateAtoms.InstitutesAtom.selectedInstituteAtom)?.selectedInstitute;
  const account = useAtomValue(StateAtoms.UserAtom.state);
  const profiles = useSource(instituteProfiles(institute));
  const counts = useSource<Partial<InstituteActivitiesDto>>({
    of: institute ? [institute.id] : null,
    load: async () => (institute ? (await ApiModule.Institute.GET_institutes_activities(institute.id)).data : {}),
  });
  const profile = memberProfileIn(profiles.data);
  return (
    <Page reachesEdge>
      <Bar size="large" hasDivider title={t('Word_More')} actionGroup={[]} />
      {profiles.is === 'loading' ? (
        <Missing of={profiles} />
      ) : (
        <ScrollView>
          <ProfileCard
            pictureUrl={profile?.pictureUrl ?? account?.profile?.pictureUrl ?? '0'}
            name={profile?.displayName ?? account?.displayName ?? ''}
            email={account?.email}
            message={profile?.message}
            noMessage={t('body_text_write_introduction')}
            editText={t('button_text_edit_profile')}
            onEdit={() => navigate(profile ? 'MyEditInstituteProfileScreen' : 'MySettingsEditMasterProfileScreen')}
          />
          <Counts counts={counts.data} />
          <SupportMenu contactText={t('menu_title_contact')} guideText={t('menu_title_guide')} />
        </ScrollView>
      )}
    </Page>
  );
}
