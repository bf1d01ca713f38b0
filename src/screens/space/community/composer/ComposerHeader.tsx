import { Pressable, StyleSheet, View } from 'react-native';

import { Icon, NeutralColor, ProfileImage, SubColor, TitleM } from '../../../../components/QuorvelDesign';
import { AnonymousChoice } from '../../../../components/shared/authors/AnonymousChoice';
import { useOrganisation } from '../../../../components/shared/authors/AuthorPicture';
import { nameOfAuthor, pictureOfAuthor } from '../../../../components/shared/authors/face';
import { Chip, magenta, peach, purple } from '../../../../components/shared/posts/PostChips';
import { t } from '../../../../i18n';
import { getAnonymousEmoji } from '../../../../pictures/anonymousEmoji';
import { useMemberProfile } from '../../../../services/institutes/instituteProfiles';
import { getAnonymousName } from '../../../../services/text/names';
import type { Composer } from './useComposer';

/** The name and the picture that the post will have. */
function useWriter({ edited, form: { isAnonymous }, nickname }: Composer) {
  const organisation = useOrganisation();
  const profile = useMemberProfile();
  if (edited) return { ...pictureOfAuthor(edited, organisation), name: nameOfAuthor(edited, organisation) };
  if (isAnonymous)
    return { isAnonymous, profilePath: getAnonymousEmoji(nickname), name: getAnonymousName(nickname) ?? ' ' };
  return { profilePath: profile?.pictureUrl, name: profile?.displayName };
}

export function ComposerHeader(composer: Composer) {
  const { form, edit, edited, isAdmin } = composer;
  /** The options can't be changed any more: the header would promise what no longer applies. */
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
          <AnonymousChoice
            isOn={form.isAnonymous}
            isLocked={isSettled}
            onChange={(isAnonymous) => edit({ isAnonymous })}
          />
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
      {isPinned && <Chip {...magenta} icon="bubbleWithPin" text={t('badge_text_pin')} />}
      {isQuestion && <Chip {...purple} text={t('badge_text_question')} />}
      {isFeedback && (
        <Chip
          {...peach}
          icon="twoBubbles"
          text={t(isAnonymousFeedback ? 'Word_Anonymous_Feedback' : 'badge_text_chat')}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    marginTop: -16,
    paddingHorizontal: 16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
  },
  bar: { flexDirection: 'row', alignItems: 'center', height: 56 },
  kinds: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, paddingBottom: 8 },
});
