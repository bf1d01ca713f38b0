import { LanguageCode } from '../../i18n';
import { settings } from '../../platform/settings';

/** The parameter as it stands in the address, not decoded. */
export function getUrlParameter(name: string, address: string) {
  return new RegExp(`[?&]${name}=([^&#]*)`).exec(address)?.[1] ?? null;
}

/** Help is written in Korean and English only. */
export const helpPage = (address: string, language: string) =>
  address.replace('{language}', language === LanguageCode.ko ? LanguageCode.ko : LanguageCode.en);

/** Pages of the service open in the app itself, all others in a browser on top of it. */
export function getOpening(address: string, forceBrowser: boolean) {
  const link = address.trim();
  const guide = settings.GUIDE_URL.replace(/^https?:\/\//, '');
  const isOwnPage = link.includes(`${settings.WEB_DOMAIN}/`) && !link.includes(guide);
  if (isOwnPage && !forceBrowser) return { way: 'open', url: `quorvelapp://${link}` } as const;
  return { way: 'openInApp', url: /^https?:/i.test(link) ? link : `http://${link}` } as const;
}
