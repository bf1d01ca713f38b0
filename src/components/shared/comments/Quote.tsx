import { use } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import type { AttachmentDto } from '../../../wire/records/attachments';
import { BoxHold } from '../../core/hold';
import { BodyText3 } from '../../LightDesign';
import { useOrganisation } from '../authors/AuthorPicture';
import { shortNameOfAuthor, type Named } from '../authors/face';
import { DeletedNote } from './DeletedNote';
import { quotedLine } from './quotedLine';

export interface Quoted {
  /** The answered comment; without text and files it is gone. */
  of: { content: string; attachments?: readonly AttachmentDto[] | null; deletedAt?: string | null };
  /** The answered comment as the thread has it: a quote names whom that names. */
  by: Named;
  onPress: () => void;
}

export const isGone = ({ of: { content, attachments, deletedAt } }: Quoted) =>
  Boolean(deletedAt) || (!content && !attachments?.length);

/** What a comment answers, above its own text. */
export function Quote({ isMine, ...quoted }: Quoted & { isMine: boolean }) {
  const { of, by, onPress } = quoted;
  const hold = use(BoxHold);
  const organisation = useOrganisation();
  return (
    <View style={styles.box}>
      {isGone(quoted) ? (
        <DeletedNote isMine={isMine} isQuoted />
      ) : (
        <Pressable
          accessibilityRole="button"
          onPress={onPress}
          onLongPress={hold}
          style={({ pressed }) => pressed && styles.pressed}
        >
          <BodyText3 color="secondary" bold="bold" numberOfLines={1}>
            {shortNameOfAuthor(by, organisation)}
          </BodyText3>
          <BodyText3 color="secondary" numberOfLines={1}>
            {quotedLine(of)}
          </BodyText3>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: 8, paddingBottom: 8, borderBottomWidth: 1, borderColor: 'rgba(110, 122, 159, 0.3)' },
  pressed: { opacity: 0.7 },
});
