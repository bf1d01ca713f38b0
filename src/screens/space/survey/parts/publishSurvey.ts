import { ApiModule } from '../../../../api';
import { refusalOf } from '../../../../api/failures';
import { currentLanguage, LanguageCode } from '../../../../i18n';
import { settings } from '../../../../platform/settings';
import { orTell, tell } from '../../../../services/overlays/tell';
import { UniversalManager } from '../../../../services/UniversalManager';

const NO_FREE_SURVEY = 'Not enough free survey count';

/** Where a space gets more surveys than the free ones. */
export function showPricing() {
  const language = currentLanguage() === LanguageCode.ko ? 'ko' : 'en';
  return UniversalManager.showInnAppBrowser(`${settings.WEB_DOMAIN}/${language}/pricing`, true);
}

/** Opens a draft to the members; tells whether it is done. */
export async function publishSurvey(surveyId: number): Promise<boolean> {
  const publishing = ApiModule.Survey.PATCH_surveys_open(surveyId);
  const refusal = await publishing.then(
    () => undefined,
    (error: unknown) => refusalOf(error)?.data.message,
  );
  if (refusal === NO_FREE_SURVEY) {
    void showPricing();
    return false;
  }
  if (!(await orTell(publishing))) return false;
  tell('F010_020_toast_published', undefined, { target: 'bottomTab' });
  return true;
}
