import { StyleSheet, View } from 'react-native';

import { colorStyles, RectangleButton } from '../../../../components/FlatStyles';
import { currentLanguage, LanguageCode, t } from '../../../../i18n';
import { settings } from '../../../../platform/settings';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { useLeave } from '../../../../services/navigation/useLeave';
import { openAddress } from '../../../../services/openAddress';
import { ask } from '../../../../services/overlays/ask';
import { useFoot } from '../../../../services/overlays/foot';
import { tell } from '../../../../services/overlays/tell';
import { SurveyManager } from '../../../../services/SurveyManager';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { SurveyNewResponseDto } from '../../../../wire/records/surveys';
import { CoursePlan } from '../../../../wire/spaces';
import { publishSurvey } from '../parts/publishSurvey';

const showPricing = () =>
  openAddress(`https://${settings.WEB_DOMAIN}/${currentLanguage() === LanguageCode.ko ? 'ko' : 'en'}/pricing`);

interface Props {
  survey: SurveyNewResponseDto;
  /** How many free surveys the space may still publish; missing where nobody counts, or nobody knows. */
  surveyCount?: number;
}

/** What can be done with a draft: on a phone it can only be published, and by its author alone. */
export function DraftButtons({ survey, surveyCount }: Props) {
  const space = useAtomValue(StateAtoms.SpacesAtom.selectedSpace);
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id ?? 0;
  const { run, isBusy } = useOneAtATime();
  const close = useLeave();
  const isOwn = SurveyManager.isAuthor(survey, userId);
  const isCounted = space?.plan === CoursePlan.Basic;
  const isUsedUp = surveyCount === 0;

  const publish = async () => {
    if (await publishSurvey(survey.id)) close();
  };
  const confirm = async () => {
    if (isUsedUp) return void showPricing();
    if (!isOwn) return tell('F010_020_toast_onlyAuthor_open');
    const isWanted = await ask({
      text: isCounted ? 'F010_020_alert_message_freePublish' : 'F010_020_alert_message_publish',
      action: isCounted ? 'F010_020_alert_button_freePublish' : 'F010_020_alert_button_publish',
    });
    if (isWanted) await run(publish);
  };
  return (
    <View onLayout={useFoot()} style={styles.row}>
      <RectangleButton
        label={t('F010_020_button_edit')}
        disabled={!space?.isActive}
        onPress={() => tell(isOwn ? 'F010_020_toast_edit_onlyWeb' : 'F010_020_toast_onlyAuthor_open')}
        style={[styles.button, styles.edit]}
      />
      <RectangleButton
        label={t(isUsedUp ? 'F010_020_button_goPremium' : 'F010_020_button_publish')}
        disabled={!space?.isActive}
        loading={isBusy}
        onPress={() => void confirm()}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 8, padding: 16, backgroundColor: colorStyles.white },
  button: { flex: 1 },
  edit: { backgroundColor: colorStyles.gray_4B4B4B },
});
