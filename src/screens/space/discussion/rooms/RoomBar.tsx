import { ApiModule } from '../../../../api';
import { NavigationBar } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { useSource } from '../../../../services/loading/useSource';
import type { RoomTarget } from '../../../../services/navigation/routes';
import { getAnonymousName } from '../../../../services/text/names';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { FeedbackRoomListResponseDto } from '../../../../wire/records/feedbacks';

interface Props {
  postId?: number;
  target: RoomTarget;
  onBack: () => void;
}

/** Tells administrators with whom they talk. */
export function RoomBar({ postId, target: { roomId, roomData, initialMemberData }, onBack }: Props) {
  const language = useAtomValue(StateAtoms.UserAtom.state)?.language;
  const isKnown = roomData !== undefined || initialMemberData !== undefined;
  const { data } = useSource<FeedbackRoomListResponseDto>({
    of: postId === undefined || isKnown ? null : [postId, roomId],
    load: async (signal) => (await ApiModule.Feedback.GET_feedbackRooms(postId ?? 0, { roomId }, { signal })).data,
  });
  const room = roomData ?? data?.rooms[0];
  const profile = room?.initiatorProfile ?? initialMemberData?.initiatorProfile;
  // A participant with neither name is no longer there.
  const nobody = room ? t('Word_Deleted_Account') : '';
  return (
    <NavigationBar
      title={profile?.displayName ?? getAnonymousName(room?.nickname, language) ?? nobody}
      onBackButtonPress={onBack}
    />
  );
}
