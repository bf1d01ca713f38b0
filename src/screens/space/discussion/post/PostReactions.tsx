import { StyleSheet, View } from 'react-native';

import { inBackground } from '../../../../api/failures';
import { MarkPill, ReactionButton } from '../../../../components/shared/posts/ReactionButton';
import { t } from '../../../../i18n';
import { orTell } from '../../../../services/overlays/tell';
import { setResolved } from '../../../../services/posts/changes';
import { react, reactionsTo } from '../../../../services/posts/reactions';
import { changePost } from '../../../../services/posts/shownPosts';
import { StateAtoms, useAtomValue } from '../../../../state';
import { PostType } from '../../../../wire/posts';
import type { PostResponseCommon } from '../../../../wire/records/posts';

interface Props {
  spaceId: number;
  post: PostResponseCommon;
}

/** What people think of a post; who has asked says whether the question is solved. */
export function PostReactions({ spaceId, post }: Props) {
  const userId = useAtomValue(StateAtoms.UserAtom.state)?.id;
  const { type, author, isResolved } = post;
  return (
    <View style={styles.row}>
      {reactionsTo(type).map((reaction) => (
        <ReactionButton
          key={reaction}
          post={post}
          reaction={reaction}
          onPress={() => inBackground(changePost(post.id, react(post, reaction)))}
        />
      ))}
      {type === PostType.Question && userId !== undefined && author?.id === userId && (
        <View style={styles.right}>
          <MarkPill
            icon="coolFace"
            text={t('button_text_solve_complete')}
            isOn={isResolved}
            onPress={() => void orTell(changePost(post.id, setResolved(spaceId, post, !isResolved)))}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  right: { marginLeft: 'auto' },
});
