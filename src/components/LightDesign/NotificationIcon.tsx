import { View } from 'react-native';

import { CImage, type IconSpec, type PictureState } from '../core/CImage';
import { FetchImage } from '../core/FetchImage';
import { ProfileImage } from '../core/ProfileImage';
import { IconSizeMap } from '../core/sizes';

/** The picture of a notification: of the app, of a person, or of a space. */
export function NotificationIcon({ icon: { src, size, shape }, state }: { icon: IconSpec; state: PictureState }) {
  const edge = typeof size === 'object' ? size.width : IconSizeMap[size ?? 'medium'];
  const borderRadius = shape === 'squircle' ? 10 : shape === 'circle' ? edge / 2 : 0;
  if (typeof src !== 'string')
    return (
      // Keeps its room while the drawing loads.
      <View style={{ borderRadius, width: 40, height: 40 }}>
        <CImage src={src} state={state} size={{ width: 40, height: 40 }} />
      </View>
    );
  if (!Number.isNaN(Number(src))) return <ProfileImage profilePath={src} />;
  return <FetchImage source={src} resizeMode="contain" style={{ width: edge, height: edge, borderRadius }} />;
}
