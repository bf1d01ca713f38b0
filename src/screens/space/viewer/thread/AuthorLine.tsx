import { StyleSheet, View } from 'react-native';

import { BadgeA, CaptionText1, CImage } from '../../../../components/LightDesign';
import { NeutralColor } from '../../../../components/QuorvelDesign';
import { useOrganisation } from '../../../../components/shared/authors/AuthorPicture';
import { shortNameOfAuthor } from '../../../../components/shared/authors/face';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { getNameFromTranslation, shortenText } from '../../../../services/text/names';
import type { LectureChatDto } from '../../../../wire/records/lectureChats';
import { writtenBy } from './writtenBy';

interface Props {
  comment: LectureChatDto;
  isMine: boolean;
  isPinned: boolean;
  /** Written by the one who gives the content. */
  isByLecturer: boolean;
}

/** Who has written a comment, as everybody reads it. */
export function AuthorLine({ comment, isMine, isPinned, isByLecturer }: Props) {
  const { isAnonymous, isCreatedByInstituteAdmin, author } = comment;
  /** The organisation has none. */
  const role = !isCreatedByInstituteAdmin && author.role && getNameFromTranslation(author.role.translations);
  const title = isAnonymous ? t('Word_Anonymous') : role && shortenText(role);
  const pin = isPinned && <CImage src={picture('IC_CONTENTS_PIN')} size="small" />;
  return (
    <View style={styles.names}>
      {isMine && pin}
      <CaptionText1 bold="bold">{shortNameOfAuthor(writtenBy(comment, false), useOrganisation())}</CaptionText1>
      {title ? (
        <>
          <View style={styles.dot} />
          <CaptionText1 color="secondary">{title}</CaptionText1>
        </>
      ) : null}
      {isByLecturer && !isMine && !isAnonymous && (
        <BadgeA text={{ value: t('Word_Creator').toUpperCase(), color: '#eb5271' }} backgroundColor="#fdebeb" />
      )}
      {!isMine && pin}
    </View>
  );
}

const styles = StyleSheet.create({
  names: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap', gap: 4 },
  dot: { width: 4, height: 4, borderRadius: 2, backgroundColor: NeutralColor['neutral-60'] },
});
