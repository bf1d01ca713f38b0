import { t } from '../../../i18n';
import { useNow } from '../../../services/now';
import { TimeManager } from '../../../services/TimeManager';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { TitleS } from '../../QuorvelDesign';
import { useOrganisation } from '../authors/AuthorPicture';
import { nameOfAuthor, roleOfAuthor } from '../authors/face';
import { NameLine } from '../authors/NameLine';
import { inkOf } from './inkOf';

/** Author, role and date. Whoever only hears them can't tell by the ink that a post is new. */
export function CardHeader({ post }: { post: PostResponseCommon }) {
  const name = nameOfAuthor(post, useOrganisation());
  return (
    <NameLine
      numberOfLines={2}
      facts={[roleOfAuthor(post), TimeManager.getPostDate(post.updatedAt || post.createdAt, useNow())]}
    >
      <TitleS numberOfLines={1} color={inkOf(post)} aria-label={post.isRead ? undefined : `${t('name_new')}, ${name}`}>
        {name}
      </TitleS>
    </NameLine>
  );
}
