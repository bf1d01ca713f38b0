import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { CaptionText1 } from '../../../../components/LightDesign';
import { SvgImage } from '../../../../components/QuorvelDesign';
import { t } from '../../../../i18n';
import { picture } from '../../../../pictures';
import { getNameFromTranslation } from '../../../../services/text/names';
import type { MemberResponseDto } from '../../../../wire/records/spaceMembers';
import { levelNames, levelOf } from './levels';
import { MemberRow } from './MemberRow';
import { nameOf } from './nameOf';

interface Props {
  member: MemberResponseDto;
  /** Addresses are for administrators, but an invitation may have nothing else. */
  hidesEmail: boolean;
  /** Missing where the viewer may not do it. */
  onPressLevel?: (member: MemberResponseDto) => void;
  onPressRemove?: (member: MemberResponseDto) => void;
}

/** A member of the open space with their level, and in edit mode the ways to change it. */
export const ManagedMember = memo(function ManagedMember({ member, hidesEmail, ...does }: Props) {
  const { onPressLevel, onPressRemove } = does;
  const hasAccount = Boolean(member.userId);
  const name = nameOf(member);
  const level = t(levelNames[levelOf(member)]);
  return (
    <MemberRow
      person={member}
      role={hasAccount ? getNameFromTranslation(member.role.translations) : undefined}
      hidesEmail={hidesEmail && hasAccount}
      start={
        onPressRemove && (
          <Pressable
            onPress={() => onPressRemove(member)}
            hitSlop={12}
            accessibilityRole="button"
            accessibilityLabel={t('name_remove', { name })}
            style={styles.remove}
          >
            <SvgImage source={picture('IC_STATE_REMOVE_GREY2')} size="small" />
          </Pressable>
        )
      }
    >
      {onPressLevel ? (
        <Pressable
          onPress={() => onPressLevel(member)}
          hitSlop={{ top: 14, bottom: 14, right: 16 }}
          accessibilityRole="button"
          accessibilityLabel={`${level}, ${name}`}
          style={styles.level}
        >
          <CaptionText1 color="primary">{level}</CaptionText1>
          <SvgImage source={picture('IC_ARROWS_DOWN_GREY')} size="small" />
        </Pressable>
      ) : (
        <CaptionText1 color="primary">{level}</CaptionText1>
      )}
    </MemberRow>
  );
});

const styles = StyleSheet.create({
  remove: { marginRight: 8 },
  level: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
