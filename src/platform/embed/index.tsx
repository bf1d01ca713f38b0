import { Linking, StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';

import { hostOf } from '../links/hostOf';
import { mayFail } from '../mayFail';
import { settings } from '../settings';
import type { WebPageProps, YouTubeProps } from './types';
import { youTubePage } from './youTubePage';

export type { VideoSite } from './thumbnailOf';

/** Video sites play only for pages that say where they come from. */
const origin = `https://${settings.WEB_DOMAIN}`;

const hosts = [settings.WEB_DOMAIN, 'player.vimeo.com'];

/** A player may load what it likes within itself. Links out of it open outside, and only those to web pages. */
function staysHere({ isTopFrame, url }: { isTopFrame: boolean; url: string }) {
  const host = hostOf(url);
  if (!isTopFrame || url.startsWith('about:') || (host && hosts.includes(host))) return true;
  if (host) void mayFail(Linking.openURL(url));
  return false;
}

const common = {
  onShouldStartLoadWithRequest: staysHere,
  allowsInlineMediaPlayback: true,
  allowsFullscreenVideo: true,
  mediaPlaybackRequiresUserAction: false,
  originWhitelist: ['*'],
  // Full opacity makes Android's web view crash while a screen slides in.
  style: StyleSheet.create({ page: { flex: 1, minHeight: 1, opacity: 0.99, backgroundColor: 'black' } }).page,
};

export const YouTube = ({ videoId, onReady }: YouTubeProps) => (
  <WebView {...common} source={{ html: youTubePage(videoId), baseUrl: origin }} onMessage={onReady} />
);

export const WebPage = ({ uri, onLoad }: WebPageProps) => (
  <WebView {...common} source={{ uri, headers: { Referer: `${origin}/` } }} onLoadEnd={onLoad} />
);
