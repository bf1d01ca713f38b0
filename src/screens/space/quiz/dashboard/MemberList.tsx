import { StyleSheet, View } from 'react-native';

import { NoMembers } from '../../../../components/shared/lists/NoMembers';
import { Missing } from '../../../../components/shared/loading/LoadedList';
import { navigate } from '../../../../services/navigation/QuorvelNavigationModule';
import type { ContentDetailQuizDto } from '../../../../wire/records/contentDetails';
import type { QuizSubmitterDto } from '../../../../wire/records/quizzes';
import { MemberRow } from './MemberRow';
import type { MemberTable } from './useMemberTable';

interface Props {
  content: ContentDetailQuizDto;
  table: MemberTable;
}

/** One page of the members. */
export function MemberList({ content, table: { view, rows, reason } }: Props) {
  const open = (user: QuizSubmitterDto['user']) =>
    navigate('SpaceCourseworkQuizResultScreen', {
      contentId: content.id,
      quizData: content,
      authorId: user.id,
      authorData: user,
    });
  if (!rows.data)
    return (
      <View style={styles.room}>
        <Missing of={rows} />
      </View>
    );
  if (rows.data.items.length === 0)
    return (
      <View style={styles.list}>
        <NoMembers reason={reason} drawing={view.search ? 'ILLUSTRATIONS_SAD_MEDIUM_INACTIVE' : undefined} mayInvite />
      </View>
    );
  return (
    <View style={styles.list}>
      {rows.data.items.map((submitter) => (
        <MemberRow key={submitter.user.id} submitter={submitter} onPress={open} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  room: { height: 400 },
  list: { minHeight: 400, paddingHorizontal: 12 },
});
