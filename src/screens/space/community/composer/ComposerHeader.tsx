import { Pressable, StyleSheet, View } from 'react-native';

import {
  CategoryColors,
  Icon,
  LabelM,
  NeutralColor,
  ProfileImage,
  SubColor,
  TitleM,
  TitleS,
  type IconName,
} from '../../../../components/QuorvelDesign';
import { useOrganisation } from '../../../../components/shared/authors/AuthorPicture';
import { nameOfAuthor, pictureOfAuthor } from '../../../../components/shared/authors/face';
import { t } from '../../../../i18n';
import { getAnonymousEmoji } from '../../../../pictures/anonymousEmoji';
import { useMemberProfile } from '../../../../services/institutes/instituteProfiles';
import { getAnonymousName } from '../../../../services/text/names';
import type { Composer } from './useComposer';

/** Under whose name the post will stand. */
function useWriter({ edited, form: { isAnonymous }, nickname }: Composer) {
  const organisation = useOrganisation();
  const profile = useMemberProfile();
  if (edited) return { ...pictureOfAuthor(edited, organisation), name: nameOfAuthor(edited, organisation) };
  if (isAnonymous)
    return {
      isAnonymous,
      profilePath: nickname ? getAnonymousEmoji(nickname) : null,
      name: nickname ? getAnonymousName(nickname) : '',
    };
  return { profilePath: profile?.pictureUrl, name: profile?.displayName };
}

export function ComposerHeader(composer: Composer) {
  const { form, edit, edited, isAdmin } = composer;
  /** Whoever chose a nickname too late would read that nobody sees their name. */
  const isSettled = edited !== null || composer.isSending;
  const { name, ...picture } = useWriter(composer);
  return (
    <View style={styles.head}>
      <View style={styles.bar}>
        <ProfileImage radius={16} {...picture} />
        <TitleM numberOfLines={1} fillWidth shrinkWidth margin={{ left: 8, right: 8 }}>
          {name}
        </TitleM>
        {isAdmin ? (
          <Pressable
            accessibilityRole="checkbox"
            accessibilityLabel={t('actionSheet_data_1_title_pin')}
            aria-checked={form.isPinned}
            disabled={isSettled}
            hitSlop={10}
            onPress={() => edit({ isPinned: !form.isPinned })}
          >
            <Icon name="pin" solid={form.isPinned} color={form.isPinned ? SubColor['sub-magenta'] : undefined} />
          </Pressable>
        ) : (
          <Pressable
            accessibilityRole="checkbox"
            aria-checked={form.isAnonymous}
            disabled={isSettled}
            hitSlop={10}
            onPress={() => edit({ isAnonymous: !form.isAnonymous })}
            style={styles.choice}
          >
            <LabelM margin={{ right: 4 }}>{t('header_text_anonymous')}</LabelM>
            <Icon name={form.isAnonymous ? 'checkSquare' : 'square'} solid={form.isAnonymous} />
          </Pressable>
        )}
      </View>
      <Kinds {...composer} />
    </View>
  );
}

function Kinds({ form: { isPinned, isQuestion, isFeedback, isAnonymousFeedback } }: Composer) {
  if (!isPinned && !isQuestion && !isFeedback) return null;
  return (
    <View style={styles.kinds}>
      {isPinned && (
        <Kind icon="bubbleWithPin" color={SubColor['sub-magenta']} ground="rgba(255, 61, 98, 0.1)">
          {t('badge_text_pin')}
        </Kind>
      )}
      {isQuestion && (
        <Kind icon="bubbleWithQuestionMark" color={SubColor['sub-purple']} ground="rgba(191, 90, 242, 0.15)">
          {t('badge_text_question')}
        </Kind>
      )}
      {isFeedback && (
        <Kind icon="twoBubbles" color={CategoryColors.pitch[500]} ground="rgba(242, 152, 136, 0.15)">
          {t(isAnonymousFeedback ? 'Word_Anonymous_Feedback' : 'badge_text_chat')}
        </Kind>
      )}
    </View>
  );
}

interface KindProps {
  icon: IconName;
  color: `#${string}`;
  ground: string;
  children: string;
}

const Kind = ({ icon, color, ground, children }: KindProps) => (
  <View style={[styles.kind, { backgroundColor: ground }]}>
    <Icon name={icon} color={color} />
    <TitleS color={color} margin={{ left: 4 }}>
      {children}
    </TitleS>
  </View>
);

const styles = StyleSheet.create({
  head: {
    marginTop: -16,
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
  },
  bar: { flexDirection: 'row', alignItems: 'center', height: 56 },
  choice: { flexDirection: 'row', alignItems: 'center' },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingBottom: 8 },
  kind: { flexDirection: 'row', alignItems: 'center', height: 32, paddingHorizontal: 10, borderRadius: 12 },
});
