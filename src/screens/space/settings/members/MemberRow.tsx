import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CaptionText1, SubtitleText2 } from '../../../../components/LightDesign';
import { ProfileImage } from '../../../../components/QuorvelDesign';
import type { MemberResponseDto } from '../../../../wire/records/spaceMembers';

interface Props {
  person: Pick<MemberResponseDto, 'email' | 'profile'>;
  role?: string;
  hidesEmail?: boolean;
  /** Before the picture, and at the end of the row. */
  start?: ReactNode;
  children?: ReactNode;
}

/** Somebody who takes part in a space, or is invited: then there may be no more than an address. */
export const MemberRow = ({ person: { email, profile }, role, hidesEmail, start, children }: Props) => (
  <View style={styles.row}>
    {start}
    {profile ? (
      <ProfileImage profilePath={profile.pictureUrl} radius={RADIUS} />
    ) : (
      <View style={styles.initials} aria-hidden>
        <CaptionText1 color="white" bold="semi-bold">
          {email.slice(0, 2)}
        </CaptionText1>
      </View>
    )}
    <View style={styles.texts}>
      {(profile || role) && (
        <View style={styles.names}>
          {profile && (
            <View style={styles.name}>
              <SubtitleText2 color="primary" numberOfLines={1}>
                {profile.displayName}
              </SubtitleText2>
            </View>
          )}
          <CaptionText1 color="primary" bold="semi-bold" numberOfLines={1} shrinkWidth>
            {role}
          </CaptionText1>
        </View>
      )}
      {!hidesEmail && (
        <CaptionText1 color="secondary" numberOfLines={1}>
          {email}
        </CaptionText1>
      )}
    </View>
    {children}
  </View>
);

const RADIUS = 18;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 60, paddingHorizontal: 16, paddingVertical: 8 },
  initials: {
    width: 2 * RADIUS,
    height: 2 * RADIUS,
    borderRadius: RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#c7c7c7',
  },
  texts: { flex: 1, marginHorizontal: 12 },
  /** A long role must not squeeze out a short name. */
  name: { maxWidth: '65%' },
  names: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
