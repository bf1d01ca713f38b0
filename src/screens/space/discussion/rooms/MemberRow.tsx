import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { CImage, LabelL, NewTouchableScale, ProfileImage } from '../../../../components/QuorvelDesign';
import { NameLine } from '../../../../components/shared/authors/NameLine';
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
      <NameLine facts={[getNameFromTranslation(role.translations)]}>
        <LabelL numberOfLines={1}>{profile.displayName}</LabelL>
      </NameLine>
      <CImage src={picture(isChosen ? 'IC_SELECTORS_RADIOBUTTON_ACTIVE' : 'IC_SELECTORS_RADIOBUTTON_INACTIVE')} />
    </NewTouchableScale>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 48, marginHorizontal: 8, paddingHorizontal: 8 },
});
