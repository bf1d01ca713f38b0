import { ScrollView, StyleSheet, View } from 'react-native';

import { BodyL, ButtonB, icon, Menu, NavigationBar, NeutralColor, Page, TitleS } from '../../components/QuorvelDesign';
import { logoOrDefault } from '../../components/shared/spaces/logoOrDefault';
import { t } from '../../i18n';
import { settings } from '../../platform/settings';
import { openPage } from '../../services/arrivals/UniversalManager';
import type { RouteProps } from '../../services/navigation/routes';
import { getNameFromTranslation } from '../../services/text/names';
import type { InstituteSummaryItemDto } from '../../wire/records/institutes';
import type { UserCourseDto } from '../../wire/records/users';

/** An owner stays until somebody else is the owner: here stands what of. */
export function MySettingsDeleteAccountSpaceScreen({ route }: RouteProps<'MySettingsDeleteAccountSpaceScreen'>) {
  const { ownerInstituteList, ownerSpaceList } = route.params;
  const hasInstitute = ownerInstituteList.length > 0;
  return (
    <Page>
      <NavigationBar title={t('title_bar_delete_account')} hasDivider />
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.reason}>
          <BodyL>
            {t(hasInstitute ? 'infoBox_title_account_delete_institute' : 'infoBox_title_account_delete_space')}
          </BodyL>
          {hasInstitute && (
            <ButtonB
              size="medium"
              hasBorder
              text={t('button_text_contact_one_on_one')}
              icon={{ src: icon('arrowRight'), size: 'small', position: 'right' }}
              onPress={() => openPage(settings.SUPPORT_CHAT_URL)}
            />
          )}
        </View>
        {hasInstitute ? <Institutes all={ownerInstituteList} /> : <Spaces all={ownerSpaceList} />}
      </ScrollView>
    </Page>
  );
}

const Institutes = ({ all }: { all: InstituteSummaryItemDto[] }) =>
  all.map(({ id, name, logoUrl }) => (
    <Menu
      key={id}
      size="small"
      title={{ value: name }}
      icon={{ src: logoUrl || undefined, size: 'large', shape: 'squircle' }}
    />
  ));

/** Under the names of their organisations. */
function Spaces({ all }: { all: UserCourseDto[] }) {
  const sorted = [...all].sort((a, b) => a.instituteId - b.instituteId);
  return sorted.map((space, index) => (
    <View key={index}>
      {space.instituteId !== sorted[index - 1]?.instituteId && (
        <TitleS accessibilityRole="header" color="neutral-40" margin={{ top: 12, bottom: 4, left: 12 }}>
          {getNameFromTranslation(space.institute.translations)}
        </TitleS>
      )}
      <Menu
        size="small"
        title={{ value: getNameFromTranslation(space.translations) }}
        icon={{ src: logoOrDefault(space.logoUrl), shape: 'squircle' }}
      />
    </View>
  ));
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 4, paddingVertical: 16 },
  reason: {
    alignItems: 'flex-start',
    gap: 16,
    marginHorizontal: 12,
    marginBottom: 12,
    padding: 16,
    borderRadius: 12,
    backgroundColor: NeutralColor['neutral-95'],
  },
});
