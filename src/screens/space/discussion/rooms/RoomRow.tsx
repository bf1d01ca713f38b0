import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  NewBadge,
  BodyM,
  NeutralColor,
  NewTouchableScale,
  ProfileImage,
  TitleM,
} from '../../../../components/QuorvelDesign';
import { NameLine } from '../../../../components/shared/authors/NameLine';
import { quotedLine } from '../../../../components/shared/comments/quotedLine';
import { t } from '../../../../i18n';
import { getAnonymousEmoji } from '../../../../pictures/anonymousEmoji';
import { sessions } from '../../../../platform/sessions';
import { useNow } from '../../../../services/now';
import { getAnonymousName, getNameFromTranslation } from '../../../../services/text/names';
import { TimeManager } from '../../../../services/TimeManager';
import type { Language } from '../../../../wire/accounts';
import type { FeedbackRoomPreview } from '../../../../wire/records/feedbacks';

interface Props {
  room: FeedbackRoomPreview;
  isAnonymous: boolean;
  language?: Language;
  onPress: (room: FeedbackRoomPreview) => void;
}

/** Whose room it is: in anonymous feedback a nickname, else a person, whose account may be gone. */
function ownerOf({ initiatorProfile: profile, ...room }: FeedbackRoomPreview, { isAnonymous, language }: Props) {
  if (profile && room.isInactiveUser) return { name: t('Word_Inactive_Account'), profilePath: 'deleted' };
  if (profile ? room.isDeletedUser : !isAnonymous) return { name: t('Word_Deleted_Account'), profilePath: 'deleted' };
  if (profile) return { name: profile.displayName, profilePath: profile.pictureUrl };
  const { nickname } = room;
  return { name: getAnonymousName(nickname, language), profilePath: getAnonymousEmoji(nickname), isAnonymous: true };
}

const { hidden } = sessions;

/** One participant's room in the list of a feedback post. */
export const RoomRow = memo(function RoomRow(props: Props) {
  const { room, onPress } = props;
  const { latestChat, hasNewChat, initiatorRole } = room;
  const { name, ...picture } = ownerOf(room, props);
  const now = useNow();
  return (
    <NewTouchableScale onPress={() => onPress(room)} containerStyle={styles.card}>
      <ProfileImage radius={16} {...picture} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <NameLine facts={[initiatorRole ? getNameFromTranslation(initiatorRole.translations) : undefined]}>
            <TitleM numberOfLines={1}>{name ?? ''}</TitleM>
          </NameLine>
          {hasNewChat && <NewBadge />}
        </View>
        <View {...hidden} style={styles.line}>
          <BodyM numberOfLines={1} fillWidth color="neutral-40">
            {latestChat && quotedLine(latestChat)}
          </BodyM>
          {/* Unlike a text, it keeps its width. */}
          <View>
            <BodyM numberOfLines={1} color="neutral-40">
              {latestChat && TimeManager.getPostDate(latestChat.createdAt, now)}
            </BodyM>
          </View>
        </View>
      </View>
    </NewTouchableScale>
  );
});

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginHorizontal: 16,
    marginVertical: 4,
    padding: 12,
    borderRadius: 16,
    backgroundColor: NeutralColor['neutral-100'],
  },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
