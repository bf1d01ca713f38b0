import { StyleSheet } from 'react-native';

import { t } from '../../../i18n';
import { useNow } from '../../../services/now';
import { TimeManager } from '../../../services/TimeManager';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { Menu } from '../../QuorvelDesign';
import { AuthorPicture, useOrganisation } from '../authors/AuthorPicture';
import { nameOfAuthor, roleOfAuthor } from '../authors/face';
import { isEdited } from './isEdited';

/** Who wrote a post, as what, and when, above its discussion. */
export function PostAuthorRow({ post }: { post: PostResponseCommon }) {
  const written = TimeManager.getPostDate(post.updatedAt ?? post.createdAt, useNow());
  const date = isEdited(post) ? `${written} (${t('word_edited')})` : written;
  return (
    <Menu
      title={{ value: nameOfAuthor(post, useOrganisation()) }}
      subTitle={{ value: [roleOfAuthor(post), date].filter(Boolean).join(' • ') }}
      iconElement={<AuthorPicture of={post} style={styles.picture} />}
    />
  );
}

const styles = StyleSheet.create({ picture: { marginRight: 12 } });
