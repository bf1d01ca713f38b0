import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { ApiModule } from '../../../../api';
import { reportMistake } from '../../../../api/failures';
import { Icon, NeutralColor, NewTouchableScale, Spinner } from '../../../../components/QuorvelDesign';
import { NewOnboardingTooltip } from '../../../../components/shared/hints/NewOnboardingTooltip';
import { t } from '../../../../i18n';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { beginNavigation } from '../../../../services/navigation/beginNavigation';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import { RootViewManager } from '../../../../services/overlays/RootViewManager';

interface Props {
  postId: number;
  /** Somebody is left to talk to. */
  isEnabled: boolean;
}

async function isNobodyLeft(postId: number) {
  try {
    const { data } = await ApiModule.Feedback.GET_feedback_members(postId, { limit: 50, page: 1 });
    return data.list.length === 0;
  } catch (error) {
    reportMistake(error);
    return false;
  }
}

/** Leads to the choice of a participant, if there is one without a room. */
export function MakeRoomButton({ postId, isEnabled }: Props) {
  const { isBusy, run } = useOneAtATime();
  const { width } = useWindowDimensions();
  const choose = async () => {
    const isStillWanted = beginNavigation();
    if (await isNobodyLeft(postId))
      return RootViewManager.showToastAlert({
        type: 'error',
        message: '이미 모든 참여자의 대화방이 만들어져 있습니다.',
      });
    if (isStillWanted()) navigate('SpaceCommunityFeedbackMakeRoomScreen', { postId });
  };
  return (
    <>
      <View style={styles.hint}>
        <NewOnboardingTooltip
          storageKey="ON_BOARDING_TOOLTIP_MAKE_FEEDBACK_ROOM"
          title={[
            { value: '✨NEW! ', color: '#f9e428' },
            { value: t('dialog_content_make_feedback_first'), color: 'white' },
          ]}
          contents={[{ value: t('dialog_content_make_feedback_first'), color: 'white' }]}
          containerPosition={[{ arrowPosition: 'bottom', left: width - 60 }]}
        />
      </View>
      <NewTouchableScale
        disable={!isEnabled || isBusy}
        accessibilityLabel={t('titleBar_make_feedback_first')}
        onPress={() => void run(choose)}
        containerStyle={styles.button}
      >
        {isBusy ? (
          <Spinner size="small" />
        ) : (
          <Icon name="bubbleWithPlus" color={isEnabled ? 'neutral-10' : 'neutral-60'} />
        )}
      </NewTouchableScale>
    </>
  );
}

const styles = StyleSheet.create({
  hint: { position: 'absolute', left: 0, right: 0, bottom: 48 },
  button: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: NeutralColor['neutral-100'],
  },
});
