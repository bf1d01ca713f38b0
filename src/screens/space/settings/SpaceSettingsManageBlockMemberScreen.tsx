import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';

import { ApiModule } from '../../../api';
import { orDone } from '../../../api/failures';
import { textStyles, TitleBreak } from '../../../components/FlatStyles';
import { Blank, NavigationBar, Page } from '../../../components/QuorvelDesign';
import { LoadedList } from '../../../components/shared/loading/LoadedList';
import { t } from '../../../i18n';
import { deviceInfo } from '../../../services/deviceInfo';
import { useSource } from '../../../services/loading/useSource';
import { ask } from '../../../services/overlays/ask';
import { orTell, tell } from '../../../services/overlays/tell';
import { StateAtoms, useAtomValue } from '../../../state';
import type { CourseMembersDto, MemberResponseDto } from '../../../wire/records/spaceMembers';
import { Status } from '../../../wire/spaces';
import { keyOf, without } from './members/memberLists';
import { hasMore, isAmong, loadMembers, nextMembers } from './members/memberPages';
import { MemberRow } from './members/MemberRow';
import { nameOf } from './members/nameOf';

const query = { take: 60, status: Status.Banned, userLanguage: deviceInfo.languageCode };

function useBlockedMembers(spaceId: number | undefined) {
  const { change, more, ...blocked } = useSource<CourseMembersDto>({
    of: spaceId === undefined ? null : [spaceId],
    load: (_, reach) => loadMembers(spaceId ?? 0, query, reach),
  });
  const loadMore = async () => {
    const shown = blocked.data;
    if (spaceId === undefined || !shown || !hasMore(shown)) return;
    await more(() => nextMembers(spaceId, query, shown));
  };
  const unblock = async (member: MemberResponseDto) => {
    const { userId } = member;
    const isWanted = await ask({
      text: 'freeBlock_alert_remove_blockList',
      values: { name: nameOf(member) },
      action: 'confirm',
    });
    if (!isWanted || !spaceId || !userId) return;
    const isDone = await orTell(
      change({
        about: `member ${userId}`,
        to: 'unblocked',
        show: (all) => without(all, member),
        send: async () => {
          const isBlocked = () => isAmong(spaceId, query, member);
          // Whom somebody else has unblocked may be a member again, and this would take them out.
          if (!(await isBlocked())) return;
          const unblocked = ApiModule.Course.PATCH_courseMember({ spaceId, userId }, { status: Status.Left });
          await orDone(unblocked, async () => !(await isBlocked()));
        },
      }),
    );
    if (isDone) tell('D050_010_A060_toast_unblocked', 'complete');
  };
  return { blocked, loadMore, unblock };
}

/** Whom the administrators have removed. Whoever is unblocked may come again, but is not back yet. */
export function SpaceSettingsManageBlockMemberScreen() {
  const { blocked, loadMore, unblock } = useBlockedMembers(useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.id);
  return (
    <Page reachesEdge>
      <NavigationBar hasDivider title={t('block_list_manage')} />
      <LoadedList
        of={blocked}
        rows={({ members }) => members}
        blank={<Blank subTitle_1={t('D050_010_A190_text_block_list_empty')} />}
        keyExtractor={keyOf}
        renderItem={({ item }) => <BlockedMember member={item} onUnblock={(member) => void unblock(member)} />}
        onEndReached={() => void loadMore()}
        estimatedItemSize={60}
        ListHeaderComponent={
          <View style={styles.head}>
            <Text style={[textStyles.r_14, styles.hint]}>{t('block_list_sub')}</Text>
            <TitleBreak text={t('freeBlock_title_blockList')} />
          </View>
        }
      />
    </Page>
  );
}

interface RowProps {
  member: MemberResponseDto;
  onUnblock: (member: MemberResponseDto) => void;
}

const BlockedMember = ({ member, onUnblock }: RowProps) =>
  member.isDeletedUser || member.isInactiveUser ? null : (
    <MemberRow person={member}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${t('freeBlock_button_unblock')}, ${nameOf(member)}`}
        hitSlop={14}
        onPress={() => onUnblock(member)}
      >
        <Text style={textStyles.b_12}>{t('freeBlock_button_unblock')}</Text>
      </TouchableOpacity>
    </MemberRow>
  );

const styles = StyleSheet.create({
  head: { paddingTop: 16 },
  hint: { marginHorizontal: 16, marginBottom: 15 },
});
