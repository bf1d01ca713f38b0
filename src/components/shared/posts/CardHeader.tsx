import { StyleSheet, View, type ViewStyle } from 'react-native';

import { TimeManager } from '../../../services/TimeManager';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { BodyM, TitleS } from '../../QuorvelDesign';
import { useOrganisation } from '../authors/AuthorPicture';
import { nameOfAuthor, roleOfAuthor } from '../authors/face';
import { inkOf } from './inkOf';

/** Author, role and date, on one line where they fit; a long name becomes narrower. */
export function CardHeader({ post, style }: { post: PostResponseCommon; style?: ViewStyle }) {
  const role = roleOfAuthor(post);
  return (
    <View style={[styles.row, style]}>
      <TitleS numberOfLines={1} shrinkWidth color={inkOf(post)}>
        {nameOfAuthor(post, useOrganisation())}
      </TitleS>
      {role ? (
        <BodyM numberOfLines={1} shrinkWidth color="neutral-40" margin={{ left: 4 }}>
          {`• ${role}`}
        </BodyM>
      ) : null}
      <BodyM numberOfLines={1} shrinkWidth color="neutral-40" margin={{ left: 4 }}>
        {`• ${TimeManager.getPostDate(post.updatedAt || post.createdAt)}`}
      </BodyM>
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', flexShrink: 1 } });
