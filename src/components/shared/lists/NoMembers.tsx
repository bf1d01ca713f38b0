import { StyleSheet, View } from 'react-native';

import { t, type TextKey } from '../../../i18n';
import { picture, type DrawingName } from '../../../pictures';
import { navigate } from '../../../services/navigation/QuorvelNavigationModule';
import { BodyText3, ButtonA, CImage, HeadingText6 } from '../../LightDesign';
import type { Completion } from './CompletionTabs';

type Reason = Completion | 'notFound';

const words: Record<Reason, [DrawingName, title: TextKey, text: TextKey]> = {
  notFound: [
    'ILLUSTRATIONS_BLANK_EMOJI_SWEATING_GRAY',
    'F050_040_blank_title_search',
    'F050_040_blank_description_search',
  ],
  all: [
    'ILLUSTRATIONS_BLANK_DASHBOARD',
    'F040_010_modal_information_all_blank_title',
    'F040_010_modal_information_all_blank_description',
  ],
  incomplete: [
    'ILLUSTRATIONS_BLANK_GRINNING_WITH_HEART_EYES',
    'F050_040_blank_title_incomplete',
    'F050_040_blank_description_incomplete',
  ],
  complete: [
    'ILLUSTRATIONS_BLANK_DOWNCAST_WITH_SWEAT',
    'F050_040_blank_title_complete',
    'F050_040_blank_description_complete',
  ],
};

interface Props {
  reason: Reason;
  /** In place of the usual one. */
  drawing?: DrawingName;
  /** Where there is nobody at all, people can be invited by those who may. */
  mayInvite: boolean;
  /** Called before that page opens. */
  onInvite?: () => void;
}

/** Why no members are listed. */
export function NoMembers({ reason, drawing, mayInvite, onInvite }: Props) {
  const [usual, title, text] = words[reason];
  const invite = () => {
    onInvite?.();
    navigate('SpaceSettingsMemberInviteScreen');
  };
  return (
    <View style={styles.blank}>
      <CImage src={picture(drawing ?? usual)} size={{ width: 120, height: 120 }} />
      <HeadingText6 bold="semi-bold" textAlign="center">
        {t(title)}
      </HeadingText6>
      <BodyText3 color="secondary" textAlign="center">
        {t(text)}
      </BodyText3>
      {reason === 'all' && mayInvite && <ButtonA size="medium" text={t('Word_Invite_Participants')} onPress={invite} />}
    </View>
  );
}

const styles = StyleSheet.create({ blank: { alignItems: 'center', gap: 12, padding: 32 } });
