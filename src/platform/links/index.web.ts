import { onDispatched, recorded } from '../record';
import type { Links } from './types';

const ownScheme = 'quorvelapp://';

function openTab(call: string, url: string) {
  recorded('links', call, url);
  if (/^https?:/.test(url)) window.open(url, '_blank', 'noopener');
}

/**
 * Development and tests open the app with `?link=https://…` in the address, or dispatch a "link" event with the address
 * as its detail while it runs.
 */
export const links: Links = {
  launchLink: async () => new URLSearchParams(location.search).get('link'),
  onLink: (listener) => onDispatched('link', listener),
  async open(url) {
    if (url.startsWith(ownScheme)) dispatchEvent(new CustomEvent('link', { detail: url }));
    else openTab('open', url);
  },
  openInApp: async (url) => openTab('openInApp', url),
  closePage: () => undefined,
  openSettings: async () => recorded('links', 'openSettings'),
};
