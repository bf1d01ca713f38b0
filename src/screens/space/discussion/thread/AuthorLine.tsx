import { StyleSheet, View } from 'react-native';

import { BodyM, NeutralColor } from '../../../../components/QuorvelDesign';
import { AuthorPicture, useOrganisation } from '../../../../components/shared/authors/AuthorPicture';
import { roleOfAuthor, shortNameOfAuthor } from '../../../../components/shared/authors/face';
import { shortenText } from '../../../../services/text/names';
import type { ChatResponseDto } from '../../../../wire/records/chats';

interface Props {
  comment: ChatResponseDto;
  isMine: boolean;
  /** In a feedback room also the organisation speaks as somebody. */
  isInRoom?: boolean;
}

/** Who says it, as what. The picture stands at the edge of the screen. */
export function AuthorLine({ comment, isMine, isInRoom }: Props) {
  const role = roleOfAuthor(isInRoom ? { ...comment, isWrittenByInstituteAdmin: false } : comment);
  return (
    <View style={[styles.line, isMine && styles.mine]}>
      <AuthorPicture of={comment} />
      <View style={styles.texts}>
        <BodyM>{shortNameOfAuthor(comment, useOrganisation())}</BodyM>
        {role ? (
          <>
            {!comment.isWrittenByInstituteAdmin && <View style={styles.dot} />}
            <BodyM numberOfLines={1} shrinkWidth color="neutral-40">
              {shortenText(role)}
            </BodyM>
          </>
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, maxWidth: '100%' },
  mine: { flexDirection: 'row-reverse' },
  texts: { flexDirection: 'row', alignItems: 'center', gap: 4, flexShrink: 1 },
  dot: { width: 2, height: 2, borderRadius: 1, backgroundColor: NeutralColor['neutral-40'] },
});
