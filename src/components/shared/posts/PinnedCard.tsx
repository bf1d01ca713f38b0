import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '../../../i18n';
import { openPost } from '../../../services/posts/openPost';
import { StateAtoms, store } from '../../../state';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { BodyL, Icon, LabelM, SubColor, TitleS } from '../../QuorvelDesign';
import { CardWords, previewOf } from './CardBody';
import { CardHeader } from './CardHeader';
import { card } from './cardLook';
import { inkOf } from './inkOf';

const showAll = () => store.set(StateAtoms.SpacesAtom.selectedPostFilter, 'pinned');

/** The newest pinned post in two or three lines, with the way to the others. */
export function PinnedCard({ post }: { post: PostResponseCommon }) {
  const ink = inkOf(post);
  const { plain, code } = previewOf(post.content);
  const text = [{ value: plain, color: ink }, code !== '' && { value: code, color: SubColor['sub-magenta'] }] as const;
  const open = () => openPost(post);
  return (
    <Pressable accessible={false} focusable={false} style={[card.box, styles.box]} onPress={open}>
      <CardWords gap={4} onOpen={open}>
        <View style={styles.row}>
          <Icon name="pin" size={18} solid color={SubColor['sub-magenta']} />
          <TitleS fillWidth numberOfLines={1} turnOnHyperLink margin={{ left: 4 }}>
            {post.title ? { value: post.title, color: ink } : text}
          </TitleS>
        </View>
        {post.title ? (
          <BodyL numberOfLines={1} turnOnHyperLink>
            {text}
          </BodyL>
        ) : null}
      </CardWords>
      <View style={[styles.row, styles.foot]}>
        <View style={styles.header}>
          <CardHeader post={post} />
        </View>
        <Pressable accessibilityRole="button" hitSlop={8} onPress={showAll} style={styles.more}>
          <LabelM color="neutral-40">{t('text_show_more_pinned')}</LabelM>
          <Icon name="arrowRight" size={18} color="neutral-40" />
        </Pressable>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: { gap: 4 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  /** A long date leaves no room beside it. */
  foot: { flexWrap: 'wrap', columnGap: 8 },
  header: { maxWidth: '100%' },
  more: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
});
