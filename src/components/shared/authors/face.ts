import { t } from '../../../i18n';
import { getAnonymousEmoji } from '../../../pictures/anonymousEmoji';
import { getAnonymousName, getNameFromTranslation } from '../../../services/text/names';
import type { Written } from '../../../wire/records/authors';
import type { InstituteSummaryItemDto } from '../../../wire/records/institutes';
import { logoOrDefault } from '../spaces/logoOrDefault';

type Organisation = Pick<InstituteSummaryItemDto, 'name' | 'logoUrl'> | undefined;

const isGone = ({ isDeletedUser, isInactiveUser }: Written) => isDeletedUser || isInactiveUser;

/** For `ProfileImage`. */
export function pictureOfAuthor(written: Written, organisation: Organisation) {
  const { author, nickname, isAnonymous } = written;
  if (!isAnonymous && isGone(written)) return { profilePath: 'deleted' };
  if (written.isWrittenByInstituteAdmin) return { profilePath: logoOrDefault(organisation?.logoUrl) };
  if (isAnonymous) return { profilePath: getAnonymousEmoji(nickname), isAnonymous };
  return { profilePath: author?.pictureUrl };
}

export function nameOfAuthor(written: Written, organisation: Organisation) {
  const { author, nickname, isAnonymous } = written;
  if (!isAnonymous && written.isInactiveUser) return t('Word_Inactive_Account');
  if (!isAnonymous && written.isDeletedUser) return t('Word_Deleted_Account');
  if (written.isWrittenByInstituteAdmin) return organisation?.name;
  return isAnonymous ? getAnonymousName(nickname) : author?.displayName;
}

/** The organisation has no role. */
export function roleOfAuthor({ author, isAnonymous, isWrittenByInstituteAdmin }: Written) {
  if (isWrittenByInstituteAdmin) return undefined;
  if (isAnonymous) return t('header_text_anonymous');
  return author?.role ? getNameFromTranslation(author.role.translations) : undefined;
}
