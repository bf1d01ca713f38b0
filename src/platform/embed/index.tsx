import { useEffect, useRef, useState } from 'react';
import { AppState, Linking, StyleSheet } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';

import { onBackButton } from '../backButton';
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
function staysHere({ isTopFrame, url }: { isTopFrame?: boolean; url: string }) {
  const host = hostOf(url);
  // Android asks only for what would fill the player, and doesn't say so.
  if (isTopFrame === false || url.startsWith('about:') || (host && hosts.includes(host))) return true;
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

const tellSize = `document.addEventListener('fullscreenchange', function () {
  ReactNativeWebView.postMessage(document.fullscreenElement ? 'large' : 'small');
}); true;`;

interface PlayerProps extends Pick<WebViewProps, 'source' | 'onLoadEnd'> {
  onReady?: () => void;
}

/** A video that fills the screen hides the app: there the back button only makes it small again. */
function Player({ onReady, ...props }: PlayerProps) {
  const page = useRef<WebView<object>>(null);
  const [isLarge, setLarge] = useState(false);
  useEffect(() => {
    if (!isLarge) return;
    return onBackButton(() => {
      page.current?.injectJavaScript('document.exitFullscreen(); true;');
      return true;
    });
  }, [isLarge]);
  /** The system ends the page of an app that nobody looks at, and would leave a black one for when they come back. */
  const [hasEnded, setEnded] = useState(false);
  useEffect(() => {
    if (!hasEnded) return;
    const begin = () => AppState.currentState === 'active' && setEnded(false);
    begin();
    const listening = AppState.addEventListener('change', begin);
    return () => listening.remove();
  }, [hasEnded]);
  const end = () => {
    setLarge(false);
    setEnded(true);
  };
  if (hasEnded) return null;
  return (
    <WebView<object>
      {...common}
      {...props}
      onContentProcessDidTerminate={end}
      onRenderProcessGone={end}
      ref={page}
      injectedJavaScript={tellSize}
      onMessage={({ nativeEvent: { data } }) => (data === 'ready' ? onReady?.() : setLarge(data === 'large'))}
    />
  );
}

export const YouTube = ({ videoId, onReady }: YouTubeProps) => (
  <Player source={{ html: youTubePage(videoId), baseUrl: origin }} onReady={onReady} />
);

export const WebPage = ({ uri, onLoad }: WebPageProps) => (
  <Player source={{ uri, headers: { Referer: `${origin}/` } }} onLoadEnd={onLoad} />
);
