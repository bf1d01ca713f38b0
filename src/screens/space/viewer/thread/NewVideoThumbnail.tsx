import { Pressable, StyleSheet, useWindowDimensions } from 'react-native';

import { FetchImage } from '../../../../components/QuorvelDesign';
import { findVideo } from '../../../../components/shared/videos/findVideo';
import { thumbnailOf } from '../../../../platform/embed/thumbnailOf';
import { useBackgroundSource } from '../../../../services/loading/useSource';
import { openAddress } from '../../../../services/openAddress';

/** The picture of a video that a comment begins with. It opens outside the app; any other link shows nothing. */
export function NewVideoThumbnail({ link }: { link: string }) {
  const video = findVideo(link);
  const { width } = useWindowDimensions();
  const { data } = useBackgroundSource({
    of: video ? [video.site, video.id] : null,
    load: async () => ({ address: video && (await thumbnailOf(video.site, video.id)) }),
  });
  if (!data?.address) return null;
  return (
    <Pressable
      accessibilityRole="link"
      accessibilityLabel={link}
      onPress={() => void openAddress(link)}
      style={({ pressed }) => [styles.box, { width: width * 0.75 }, pressed && styles.pressed]}
    >
      <FetchImage source={data.address} style={styles.picture} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  box: {
    height: 177,
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: '#4d505a',
  },
  pressed: { opacity: 0.8 },
  picture: { width: '100%', height: '100%' },
});
