import { StyleSheet, View } from 'react-native';

import { BodyM, NeutralColor } from '../../../../components/QuorvelDesign';
import { AuthorPicture, useOrganisation } from '../../../../components/shared/authors/AuthorPicture';
import { nameOfAuthor, roleOfAuthor } from '../../../../components/shared/authors/face';
import { shortenText } from '../../../../services/text/names';
import type { ChatResponseDto } from '../../../../wire/records/chats';

interface Props {
  comment: ChatResponseDto;
  isMine: boolean;
}

/** Who says it, as what. The picture stands at the edge of the screen. */
export function AuthorLine({ comment, isMine }: Props) {
  const role = roleOfAuthor(comment);
  return (
    <View style={[styles.line, isMine && styles.mine]}>
      <AuthorPicture of={comment} />
      <View style={styles.texts}>
        <BodyM>{shortenText(nameOfAuthor(comment, useOrganisation()))}</BodyM>
        {role ? (
          <>
            <View style={styles.dot} />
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
