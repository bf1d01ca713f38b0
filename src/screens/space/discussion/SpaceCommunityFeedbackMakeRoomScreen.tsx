import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ApiModule } from '../../../api';
import { ButtonA, ButtonB, NavigationBar, NeutralColor, Page, Skeleton } from '../../../components/QuorvelDesign';
import { PageChoice } from '../../../components/shared/lists/PageChoice';
import { LoadedList } from '../../../components/shared/loading/LoadedList';
import { PageFoot } from '../../../components/shared/pages/PageFoot';
import { t } from '../../../i18n';
import { useSource } from '../../../services/loading/useSource';
import { goBack, navigate } from '../../../services/navigation/QuorvelNavigationModule';
import type { RouteProps } from '../../../services/navigation/routes';
import { tell } from '../../../services/overlays/tell';
import type { FeedbackMemberResponseDto, FeedbackMembersResponseDto } from '../../../wire/records/feedbacks';
import { MemberRow } from './rooms/MemberRow';

/** The choice of the participant with whom a new room is opened. The first message there makes it. */
export function SpaceCommunityFeedbackMakeRoomScreen({
  route: { params },
}: RouteProps<'SpaceCommunityFeedbackMakeRoomScreen'>) {
  const { postId } = params;
  const [{ page, limit }, setPlace] = useState({ page: 1, limit: 50 });
  const [pages, setPages] = useState(1);
  const [chosen, setChosen] = useState<FeedbackMemberResponseDto>();
  /** The button may be tapped before the choice is rendered. */
  const latest = useRef<FeedbackMemberResponseDto>(undefined);
  const choose = (member?: FeedbackMemberResponseDto) => {
    latest.current = member;
    setChosen(member);
  };
  const members = useSource<FeedbackMembersResponseDto>({
    of: [postId, page, limit],
    load: async () => (await ApiModule.Feedback.GET_feedback_members(postId, { limit, page })).data,
    onAnswer: ({ list, meta }) => {
      setPages(Math.max(1, meta.totalPages));
      const holdsChosen = (all: FeedbackMemberResponseDto[] = []) =>
        all.some(({ userId }) => userId === latest.current?.userId);
      // They have a room by now, which must not open as a new one.
      if (holdsChosen(members.data?.list) && !holdsChosen(list)) choose();
    },
  });
  const create = () => {
    if (!latest.current) return tell('toast_warning_select_participant_feedback', 'warning');
    navigate('SpaceCommunityFeedbackChatScreen', { postId, initialMemberData: latest.current });
  };
  return (
    <Page>
      <NavigationBar title={t('titleBar_make_feedback_first')} />
      <View style={styles.list}>
        {members.is === 'loading' ? (
          <Waiting />
        ) : (
          <LoadedList
            of={members}
            rows={({ list }) => list}
            blank={<></>}
            keyExtractor={({ userId }) => String(userId)}
            renderItem={({ item }) => (
              <MemberRow member={item} isChosen={item.userId === chosen?.userId} onPress={choose} />
            )}
            recycleItems
            estimatedItemSize={48}
          />
        )}
      </View>
      <PageChoice page={page} pages={pages} total={`/ ${pages}`} limit={limit} onChange={setPlace} />
      <PageFoot style={styles.buttons}>
        <ButtonA size="medium" text={t('Word_Create')} onPress={create} />
        <ButtonB size="medium" hasBorder text={t('Word_Cancel')} onPress={goBack} />
      </PageFoot>
    </Page>
  );
}

const Waiting = () => Array.from({ length: 10 }, (_, index) => <Skeleton key={index} style={styles.waiting} />);

const styles = StyleSheet.create({
  list: { flex: 1 },
  waiting: { height: 48, marginHorizontal: 8, marginBottom: 4, borderRadius: 12 },
  buttons: { borderTopWidth: 1, borderColor: NeutralColor['neutral-90'] },
});
