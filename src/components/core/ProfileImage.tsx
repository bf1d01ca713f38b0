import { StyleSheet, View, type ImageStyle } from 'react-native';

import { picture } from '../../pictures';
import type { Bitmap } from '../../pictures/types';
import { settings } from '../../platform/settings';
import { CImage } from './CImage';
import { NeutralColor } from './colors';
import { FetchImage } from './FetchImage';

interface Props {
  /** "deleted", the number of a default picture as a text, where the person's own one is, or a picture of the app. */
  profilePath?: Bitmap | string | null;
  /** The path is the picture of a nickname. */
  isAnonymous?: boolean;
  radius?: number;
  style?: ImageStyle;
}

/** The round picture of a person. */
export function ProfileImage({ profilePath, isAnonymous = false, radius, style }: Props) {
  if (profilePath === undefined) return null;
  const half = radius ?? 14;
  const box = [styles.box, { width: 2 * half, height: 2 * half, borderRadius: half }, style];
  if (profilePath === 'deleted') {
    const edge = radius ? 2 * radius : typeof style?.width === 'number' ? style.width : 26;
    return (
      <View style={box}>
        <CImage src={picture('IC_AVATARS_DELETED_ACCOUNT')} size={{ width: edge, height: edge }} />
      </View>
    );
  }
  return <FetchImage source={isAnonymous ? profilePath : ownPicture(profilePath)} style={box} />;
}

/** People without a picture of their own have a number in its place; none at all counts as 0. */
const ownPicture = (path: Bitmap | string | null) =>
  typeof path === 'number' || Number.isNaN(Number(path))
    ? path
    : `${settings.PUBLIC_ASSET_URL}/common/profile/default_profile_${Number(path)}.png`;

const styles = StyleSheet.create({
  box: {
    borderWidth: 0.5,
    borderColor: 'rgba(35, 36, 39, 0.05)',
    backgroundColor: NeutralColor['neutral-90'],
    overflow: 'hidden',
  },
});
