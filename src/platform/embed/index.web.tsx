import { useEffect, useEffectEvent, useRef } from 'react';

import type { WebPageProps, YouTubeProps } from './types';

export type { VideoSite } from './thumbnailOf';

/** A browser always names its own origin as the one that a page comes from. */
const common = {
  allow: 'autoplay; fullscreen; encrypted-media; picture-in-picture',
  style: { border: 0, width: '100%', height: '100%', background: 'black' },
};

export function YouTube({ videoId, onReady }: YouTubeProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source === frame.current?.contentWindow && String(data).includes('"onReady"')) onReady?.();
  });
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    addEventListener('message', listener);
    return () => removeEventListener('message', listener);
  }, []);
  const query = `enablejsapi=1&playsinline=1&rel=0&origin=${encodeURIComponent(location.origin)}`;
  return (
    <iframe
      {...common}
      ref={frame}
      title="YouTube"
      src={`https://www.youtube.com/embed/${encodeURIComponent(videoId)}?${query}`}
      // The player answers only who listens.
      onLoad={() => frame.current?.contentWindow?.postMessage('{"event":"listening"}', '*')}
    />
  );
}

export const WebPage = ({ uri, onLoad }: WebPageProps) => <iframe {...common} title={uri} src={uri} onLoad={onLoad} />;
