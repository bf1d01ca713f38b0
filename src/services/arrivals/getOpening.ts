import { withScheme } from '../text/addresses';
import { isPartnerLink } from './partnerLink';
import { readLink } from './readLink';

/** Pages of the service that the app has a screen for open there, all others in a browser on top of it. */
export function getOpening(address: string, forceBrowser: boolean) {
  const link = address.trim();
  const isScreen = readLink(link) !== undefined || isPartnerLink(link);
  if (isScreen && !forceBrowser) return { way: 'open', url: `quorvelapp://${link}` } as const;
  return { way: 'openInApp', url: withScheme(link) } as const;
}
