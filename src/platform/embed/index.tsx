import { Linking, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { settings } from '../settings';
import type { WebPageProps, YouTubeProps } from './types';
import { youTubePage } from './youTubePage';

export { thumbnailOf, type VideoSite } from './thumbnailOf';

/** Video sites play only for pages that say where they come from. */
const origin = `https://${settings.WEB_DOMAIN}`;

const common = {
  allowsInlineMediaPlayback: true,
  allowsFullscreenVideo: true,
  mediaPlaybackRequiresUserAction: false,
  originWhitelist: ['*'],
  // Full opacity makes Android's web view crash while a screen slides in.
  style: StyleSheet.create({ page: { flex: 1, minHeight: 1, opacity: 0.99, backgroundColor: 'black' } }).page,
};

export const YouTube = ({ videoId, onReady }: YouTubeProps) => (
  <WebView
    {...common}
    source={{ html: youTubePage(videoId), baseUrl: origin }}
    onMessage={onReady}
    onShouldStartLoadWithRequest={({ isTopFrame, url }) => {
      if (!isTopFrame || url.startsWith(origin) || url.startsWith('about:')) return true;
      // The player's links to YouTube lead out of the app.
      Linking.openURL(url).catch(() => {});
      return false;
    }}
  />
);

export const WebPage = ({ uri, onLoad }: WebPageProps) => (
  <WebView {...common} source={{ uri, headers: { Referer: `${origin}/` } }} onLoadEnd={onLoad} />
);
