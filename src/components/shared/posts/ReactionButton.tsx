import { Pressable, StyleSheet } from 'react-native';

import { t } from '../../../i18n';
import { readReaction, type Reaction } from '../../../services/posts/reactions';
import { getNumberFormat } from '../../../services/text/numbers';
import type { PostResponseCommon } from '../../../wire/records/posts';
import { Icon, LabelM, NeutralColor, type IconName } from '../../QuorvelDesign';

interface PillProps {
  icon: IconName;
  text: string;
  isOn: boolean;
  onPress: () => void;
}

/** A mark that people set and take back. It answers in the next frame, without the wait of other buttons. */
export const MarkPill = ({ icon, text, isOn, onPress }: PillProps) => (
  <Pressable
    accessibilityRole="switch"
    aria-checked={isOn}
    onPress={onPress}
    style={({ pressed }) => [styles.pill, pressed && styles.pressed]}
  >
    <Icon name={icon} size={18} color={isOn ? 'neutral-10' : 'neutral-40'} solid={isOn} />
    <LabelM color={isOn ? 'neutral-10' : 'neutral-40'} margin={{ left: 4 }}>
      {text}
    </LabelM>
  </Pressable>
);

const looks = {
  clap: { icon: 'applause', text: 'button_text_clap' },
  curious: { icon: 'curious', text: 'button_text_question_too' },
  interest: { icon: 'interest', text: 'button_text_interest' },
} as const;

interface Props {
  post: PostResponseCommon;
  reaction: Reaction;
  onPress: (post: PostResponseCommon, reaction: Reaction) => void;
}

export function ReactionButton({ post, reaction, onPress }: Props) {
  const { icon, text } = looks[reaction];
  const { isMine, count } = readReaction(post, reaction);
  return (
    <MarkPill
      icon={icon}
      text={`${t(text)} ${getNumberFormat(count)}`}
      isOn={isMine}
      onPress={() => onPress(post, reaction)}
    />
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 32,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: NeutralColor['neutral-80'],
    backgroundColor: NeutralColor['neutral-100'],
  },
  pressed: { backgroundColor: NeutralColor['neutral-90'] },
});
