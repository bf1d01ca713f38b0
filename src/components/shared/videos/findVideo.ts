import type { VideoSite } from '../../../platform/embed';

export interface SiteVideo {
  site: VideoSite;
  id: string;
  /** The key of an unlisted video. */
  key?: string;
}

function read(link: string) {
  try {
    return new URL(/^[a-z]+:/i.test(link) ? link : `https://${link}`);
  } catch {
    return undefined;
  }
}

/** Which video a link leads to. The host decides: a name somewhere else in the link makes no video site of it. */
export function findVideo(link: string): SiteVideo | undefined {
  const address = read(link.trim());
  if (!address || !/^https?:$/.test(address.protocol)) return undefined;
  const host = address.hostname.replace(/^(www|m)\./, '');
  const [, first = '', second] = address.pathname.split('/');
  switch (host) {
    case 'youtube.com':
      return youTube(['embed', 'live', 'shorts'].includes(first) ? second : address.searchParams.get('v'));
    case 'youtu.be':
      return youTube(first);
    case 'vimeo.com':
      return vimeo(first, /^[\da-f]+$/.exec(second ?? '')?.[0]);
    case 'player.vimeo.com':
      return vimeo(second, address.searchParams.get('h'));
    default:
      return undefined;
  }
}

const youTube = (id?: string | null): SiteVideo | undefined => (id ? { site: 'youtube', id } : undefined);

/** Its pages without a number are channels and groups. */
const vimeo = (id = '', key?: string | null): SiteVideo | undefined =>
  /^\d+$/.test(id) ? { site: 'vimeo', id, ...(key && { key }) } : undefined;
