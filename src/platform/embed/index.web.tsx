import type { WebPageProps, YouTubeProps } from './types';

export type { VideoSite } from './thumbnailOf';

/** A browser always names its own origin as the one that a page comes from. */
export const WebPage = ({ uri, onLoad }: WebPageProps) => (
  <iframe
    title={uri}
    src={uri}
    onLoad={onLoad}
    allow="autoplay; fullscreen; encrypted-media; picture-in-picture"
    style={{ border: 0, width: '100%', height: '100%', background: 'black' }}
  />
);

export const YouTube = ({ videoId, onReady }: YouTubeProps) => (
  <WebPage uri={`https://www.youtube.com/embed/${encodeURIComponent(videoId)}?playsinline=1&rel=0`} onLoad={onReady} />
);
