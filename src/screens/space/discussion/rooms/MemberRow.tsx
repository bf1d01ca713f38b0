import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  BodyM,
  CImage,
  LabelL,
  NeutralColor,
  NewTouchableScale,
  ProfileImage,
} from '../../../../components/QuorvelDesign';
import { picture } from '../../../../pictures';
import { getNameFromTranslation } from '../../../../services/text/names';
import type { FeedbackMemberResponseDto } from '../../../../wire/records/feedbacks';

interface Props {
  member: FeedbackMemberResponseDto;
  isChosen: boolean;
  onPress: (member: FeedbackMemberResponseDto) => void;
}

/** A participant to choose. */
export const MemberRow = memo(function MemberRow({ member, isChosen, onPress }: Props) {
  const { initiatorProfile: profile, initiatorRole: role } = member;
  return (
    <NewTouchableScale
      accessibilityRole="radio"
      aria-checked={isChosen}
      onPress={() => onPress(member)}
      containerStyle={styles.row}
    >
      <ProfileImage profilePath={profile.pictureUrl} radius={16} />
      <View style={styles.texts}>
        <LabelL numberOfLines={1} shrinkWidth>
          {profile.displayName}
        </LabelL>
        <View style={styles.dot} />
        <BodyM numberOfLines={1} shrinkWidth color="neutral-40">
          {getNameFromTranslation(role.translations)}
        </BodyM>
      </View>
      <CImage src={picture(isChosen ? 'IC_SELECTORS_RADIOBUTTON_ACTIVE' : 'IC_SELECTORS_RADIOBUTTON_INACTIVE')} />
    </NewTouchableScale>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 48, marginHorizontal: 8, paddingHorizontal: 8 },
  texts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 4 },
  dot: { width: 3, height: 3, borderRadius: 2, backgroundColor: NeutralColor['neutral-40'] },
});
