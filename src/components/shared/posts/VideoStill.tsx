import { StyleSheet, View } from 'react-native';

import { TimeManager } from '../../../services/TimeManager';
import type { PostVideoDto } from '../../../wire/records/posts';
import { BodyM, FetchImage, NeutralColor } from '../../QuorvelDesign';

/** A video as a picture with its length. It plays elsewhere. */
export const VideoStill = ({ video: { thumbnail, duration } }: { video: PostVideoDto }) => (
  <View style={styles.frame}>
    <FetchImage source={thumbnail} style={styles.picture} />
    <View style={styles.duration}>
      <BodyM color="neutral-80">{TimeManager.convertToHHMMSS(duration)}</BodyM>
    </View>
  </View>
);

const styles = StyleSheet.create({
  frame: { aspectRatio: 2, borderRadius: 8, overflow: 'hidden', backgroundColor: NeutralColor['neutral-90'] },
  picture: { width: '100%', aspectRatio: 2 },
  duration: {
    position: 'absolute',
    left: 12,
    bottom: 12,
    paddingHorizontal: 8,
    borderRadius: 10,
    backgroundColor: NeutralColor['neutral-10'],
  },
});
