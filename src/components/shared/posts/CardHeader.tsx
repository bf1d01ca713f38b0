import { TimeManager } from '../../../services/TimeManager';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { TitleS } from '../../QuorvelDesign';
import { useOrganisation } from '../authors/AuthorPicture';
import { nameOfAuthor, roleOfAuthor } from '../authors/face';
import { NameLine } from '../authors/NameLine';
import { inkOf } from './inkOf';

/** Author, role and date. */
export const CardHeader = ({ post }: { post: PostResponseCommon }) => (
  <NameLine numberOfLines={2} facts={[roleOfAuthor(post), TimeManager.getPostDate(post.updatedAt || post.createdAt)]}>
    <TitleS numberOfLines={1} color={inkOf(post)}>
      {nameOfAuthor(post, useOrganisation())}
    </TitleS>
  </NameLine>
);
