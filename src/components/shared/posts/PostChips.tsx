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
  isSolid?: boolean;
  isPlain?: boolean;
  color?: `#${string}`;
  ground?: string;
}

/** What is special about a post has a colour of its own. */
export const magenta = { color: SubColor['sub-magenta'], ground: 'rgba(255, 61, 98, 0.1)' } as const;
export const purple = {
  icon: 'bubbleWithQuestionMark',
  color: SubColor['sub-purple'],
  ground: 'rgba(191, 90, 242, 0.15)',
} as const;
export const peach = { color: CategoryColors.pitch[500], ground: 'rgba(242, 152, 136, 0.15)' } as const;

export const Chip = ({
  text,
  icon,
  isSolid,
  isPlain,
  color,
  ground,
  quiet,
}: Look & { quiet?: 'neutral-10' | 'neutral-30' }) => {
  const Text = isPlain ? BodyM : TitleS;
  return (
    <View style={[card.chip, ground !== undefined && { backgroundColor: ground }]}>
      {icon && <Icon name={icon} size={color ? 24 : 18} color={color} solid={isSolid} />}
      <Text numberOfLines={1} shrinkWidth color={color ?? quiet} margin={icon && { left: 4 }}>
        {text}
      </Text>
    </View>
  );
};

const looks: Record<Extract<PostChip, string>, Look<TextKey>> = {
  pinned: { ...magenta, text: 'Word_Pinned', icon: 'pin', isSolid: true },
  resolveQuestion: { ...purple, text: 'badge_text_solve_question' },
  notResolveQuestion: { ...purple, text: 'badge_text_unsolve_question' },
  anonymousFeedback: { ...peach, icon: 'chat', text: 'Word_Anonymous_Feedback' },
  notAnonymousFeedback: { ...peach, icon: 'chat', text: 'badge_text_chat' },
  isTop: { text: 'badge_text_top' },
};

function lookOf(chip: PostChip): Look {
  if (typeof chip === 'string') return { ...looks[chip], text: t(looks[chip].text) };
  if ('indexNumber' in chip) return { text: `No.${chip.indexNumber}`, isPlain: true };
  return { text: nameOfTag(chip), icon: 'crosshatch', isPlain: true };
}

interface Props {
  post: PostResponseCommon;
  /** Without it the chips only tell. */
  onPress?: (chip: PostChip) => void;
  /** Above the post's own discussion. */
  isInThread?: boolean;
}

export function PostChips({ post, onPress, isInThread = false }: Props) {
  return (
    <View style={styles.row}>
      {postChips(post).map((chip, place) => {
        const look = lookOf(chip);
        const quiet = post.isRead && (!isInThread || chip === 'isTop') ? 'neutral-30' : 'neutral-10';
        if (isInThread && chip === 'anonymousFeedback') look.text = '익명 피드백';
        const drawn = <Chip key={place} {...look} quiet={quiet} />;
        if (!onPress) return drawn;
        return (
          <Pressable key={place} accessibilityRole="button" style={styles.button} onPress={() => onPress(chip)}>
            {drawn}
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6, rowGap: 8 },
  button: { flexShrink: 1 },
});
