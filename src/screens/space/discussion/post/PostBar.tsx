import { StyleSheet, View } from 'react-native';

import { Bar, icon, SubColor, type IconSpec } from '../../../../components/QuorvelDesign';
import { showPostMenu } from '../../../../components/shared/posts/showPostMenu';
import { t } from '../../../../i18n';
import type { Source } from '../../../../services/loading/useSource';
import { orTell } from '../../../../services/overlays/tell';
import { ring, setPinned } from '../../../../services/posts/changes';
import { changePost } from '../../../../services/posts/shownPosts';
import { StateAtoms, useAtomValue } from '../../../../state';
import type { PostResponseCommon } from '../../../../wire/records/posts';
import { BellHint } from './BellHint';

interface Props {
  spaceId?: number;
  post: Source<PostResponseCommon>;
  isHintBrief?: boolean;
  /** What the cross does. */
  onClose: () => void;
  /** The post has been deleted. */
  onDelete: () => void;
}

/** The bar of a post: its bell, its pin for administrators, its menu, and the way out. */
export function PostBar({ spaceId = 0, post: { data: post }, isHintBrief = false, ...ways }: Props) {
  const isAdmin = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.isAdmin;
  const isRinging = post?.postNotificationSettingEnabled ?? false;
  const isPinned = Boolean(post?.pinnedAt);
  const action = (src: IconSpec['src'], accessibilityLabel: string, onPress: (post: PostResponseCommon) => void) => ({
    src,
    accessibilityLabel,
    disable: !post,
    onPress: () => post && onPress(post),
  });
  const pin = action(
    icon('pin', { solid: isPinned, color: isPinned ? SubColor['sub-magenta'] : undefined }),
    t(isPinned ? 'Word_Unpin' : 'Word_Pin'),
    (shown) => void orTell(changePost(shown.id, setPinned(spaceId, shown, !isPinned))),
  );
  const bell = action(
    icon('bell', { solid: isRinging }),
    t(isRinging ? 'name_bell_off' : 'name_bell_on'),
    (shown) => void orTell(changePost(shown.id, ring(spaceId, shown, !isRinging))),
  );
  return (
    <View>
      <Bar
        size="small"
        actionGroup={[
          bell,
          ...(isAdmin ? [pin] : []),
          action(icon('threeDot'), t('name_more'), (shown) =>
            showPostMenu(shown, { onDelete: (isGone) => isGone && ways.onDelete() }),
          ),
          { src: icon('xMark'), accessibilityLabel: t('name_close'), onPress: ways.onClose },
        ]}
      />
      <View style={[styles.hint, { right: isAdmin ? 208 : 158 }]} pointerEvents="box-none">
        {post && <BellHint isRinging={isRinging} isBrief={isHintBrief} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  /** On a small phone it takes two lines. */
  hint: { position: 'absolute', left: 4, top: 0, height: 48, alignItems: 'flex-end', justifyContent: 'center' },
});
