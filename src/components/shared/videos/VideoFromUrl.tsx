import { useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { t } from '../../../i18n';
import { picture } from '../../../pictures';
import { WebPage, YouTube } from '../../../platform/embed';
import { CImage } from '../../core/CImage';
import { findVideo, type SiteVideo } from './findVideo';

interface Props {
  /** A link to YouTube or Vimeo; any other draws nothing. */
  videoLink?: string;
  /** In place of a link. */
  vimeoId?: number;
  /** In sixteenths of the screen's width; half of a low window at most. */
  heightRatio?: number;
  /** There is only a button until somebody wants to see it. */
  waits?: boolean;
}

/** Plays a video of YouTube or Vimeo where it stands. */
export function VideoFromUrl({ videoLink = '', vimeoId, heightRatio = 9, waits = false }: Props) {
  const [isWanted, setWanted] = useState(!waits);
  const { width, height } = useWindowDimensions();
  const video: SiteVideo | undefined = vimeoId ? { site: 'vimeo', id: String(vimeoId) } : findVideo(videoLink);
  if (!video) return null;
  return (
    <View style={{ height: Math.min((width / 16) * heightRatio, height / 2) }}>
      {isWanted ? (
        <Player key={`${video.site} ${video.id}`} video={video} isCovered={!vimeoId} />
      ) : (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('name_play')}
          onPress={() => setWanted(true)}
          style={styles.cover}
        >
          <CImage src={picture('IC_PLAYER_PLAY')} size="xlarge" />
        </Pressable>
      )}
    </View>
  );
}

/** Without a network the site's player never says that it is ready; what it shows instead may then be seen. */
const LONGEST_WAIT = 10_000;

function Player({ video: { site, id, key }, isCovered }: { video: SiteVideo; isCovered: boolean }) {
  const [isLoading, setLoading] = useState(isCovered);
  const uncover = () => setLoading(false);
  useEffect(() => {
    const timer = setTimeout(uncover, LONGEST_WAIT);
    return () => clearTimeout(timer);
  }, []);
  return (
    <>
      {site === 'youtube' ? (
        <YouTube videoId={id} onReady={uncover} />
      ) : (
        <WebPage
          uri={`https://player.vimeo.com/video/${id}${key ? `?h=${encodeURIComponent(key)}` : ''}`}
          onLoad={uncover}
        />
      )}
      {isLoading && (
        <View style={styles.cover}>
          <ActivityIndicator accessibilityLabel={t('name_loading')} size="large" color="grey" />
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: 'black' },
});
