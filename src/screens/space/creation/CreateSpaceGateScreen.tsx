import { ButtonA, Page } from '../../../components/QuorvelDesign';
import { FlowBar } from '../../../components/shared/pages/FlowBar';
import { PageFoot } from '../../../components/shared/pages/PageFoot';
import { SpaceWelcome } from '../../../components/shared/spaces/SpaceWelcome';
import { t } from '../../../i18n';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import type { RouteProps } from '../../../services/navigation/routes';
import { getNameFromTranslation } from '../../../services/text/names';
import { Permission } from '../../../wire/spaces';

/** The space that a code opens. The code alone decides what people may do there. */
export function CreateSpaceGateScreen({ route: { params } }: RouteProps<'CreateSpaceGateScreen'>) {
  const { logoUrl, translations, institute, participatingCount } = params.spaceData;
  return (
    <Page>
      <FlowBar title="navigationBar_title_join_space" />
      <SpaceWelcome
        headline={t(
          params.permission === Permission.Admin ? 'headline_text_join_admin' : 'headline_text_join_participant',
        )}
        space={{ name: getNameFromTranslation(translations), logoUrl }}
        institute={{ name: getNameFromTranslation(institute.translations), logoUrl: institute.logoUrl }}
        memberCount={participatingCount ?? 0}
      />
      <PageFoot>
        <ButtonA size="medium" text={t('Word_Next')} onPress={() => navigate('CreateSpaceSelectRoleScreen', params)} />
      </PageFoot>
    </Page>
  );
}
