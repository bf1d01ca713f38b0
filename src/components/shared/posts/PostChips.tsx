import { Pressable, StyleSheet, View } from 'react-native';

import { t, type TextKey } from '../../../i18n';
import { nameOfTag } from '../../../services/text/names';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { BodyM, CategoryColors, Icon, SubColor, TitleS, type IconName } from '../../QuorvelDesign';
import { card } from './cardLook';
import { postChips, type PostChip } from './chips';

interface Look<Text = string> {
  text: Text;
  icon?: IconName;
  color?: `#${string}`;
  ground?: string;
}

const purple = {
  icon: 'bubbleWithQuestionMark',
  color: SubColor['sub-purple'],
  ground: 'rgba(191, 90, 242, 0.15)',
} as const;
const peach = { icon: 'chat', color: CategoryColors.pitch[500], ground: 'rgba(242, 152, 136, 0.15)' } as const;

const looks: Record<Extract<PostChip, string>, Look<TextKey>> = {
  pinned: { text: 'Word_Pinned', icon: 'pin', color: SubColor['sub-magenta'], ground: 'rgba(255, 61, 98, 0.1)' },
  resolveQuestion: { ...purple, text: 'badge_text_solve_question' },
  notResolveQuestion: { ...purple, text: 'badge_text_unsolve_question' },
  anonymousFeedback: { ...peach, text: 'Word_Anonymous_Feedback' },
  notAnonymousFeedback: { ...peach, text: 'badge_text_chat' },
  isTop: { text: 'badge_text_top' },
};

function lookOf(chip: PostChip): Look {
  if (typeof chip === 'string') return { ...looks[chip], text: t(looks[chip].text) };
  if ('indexNumber' in chip) return { text: `No.${chip.indexNumber}` };
  return { text: nameOfTag(chip), icon: 'crosshatch' };
}

interface Props {
  post: PostResponseCommon;
  /** Without it the chips only tell. */
  onPress?: (chip: PostChip) => void;
  /** Above the post's own discussion. */
  isInThread?: boolean;
}

export function PostChips({ post, onPress, isInThread = false }: Props) {
  const quiet = post.isRead && !isInThread ? 'neutral-30' : 'neutral-10';
  return (
    <View style={styles.row}>
      {postChips(post).map((chip, place) => {
        const { text, icon, color, ground } = lookOf(chip);
        const Text = color || chip === 'isTop' ? TitleS : BodyM;
        const content = (
          <>
            {icon && <Icon name={icon} size={color ? 24 : 18} color={color} solid={chip === 'pinned'} />}
            <Text numberOfLines={1} shrinkWidth color={color ?? quiet} margin={icon && { left: 4 }}>
              {isInThread && chip === 'anonymousFeedback' ? '익명 피드백' : text}
            </Text>
          </>
        );
        const style = [card.chip, ground !== undefined && { backgroundColor: ground }];
        if (!onPress)
          return (
            <View key={place} style={style}>
              {content}
            </View>
          );
        return (
          <Pressable key={place} accessibilityRole="button" style={style} onPress={() => onPress(chip)}>
            {content}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 8 },
});
