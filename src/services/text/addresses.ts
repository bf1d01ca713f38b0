import { LanguageCode } from '../../i18n';
import { hostOf } from '../../platform/links/hostOf';
import { settings } from '../../platform/settings';
import { withoutMarks } from '../../platform/textField/withoutMarks';

/** The parameter as it stands in the address, not decoded. */
export function getUrlParameter(name: string, address: string) {
  return new RegExp(`[?&]${name}=([^&#]*)`).exec(address)?.[1] ?? null;
}

/** Help is written in Korean and English only. */
export const helpPage = (address: string, language: string) =>
  address.replace('{language}', language === LanguageCode.ko ? LanguageCode.ko : LanguageCode.en);

/** In texts people leave it out. */
export const withScheme = (address: string) => (/^https?:/i.test(address) ? address : `http://${address}`);

/** Without the words that apps put before an address when it is shared, such as the title of its page. */
export const withoutWords = (address: string) =>
  withoutMarks(address)
    .replace(/^(?!\s*https?:).*?\s(?=https?:\/\/)/is, '')
    .trim();

const OWN_SCHEME = /^quorvelapp:\/\//i;

/** What stands behind the host in the address of one of the service's own pages; nothing for other pages. */
export function ownPathOf(address: string): string | undefined {
  const link = address.trim();
  const url = withScheme(link.replace(OWN_SCHEME, ''));
  if (hostOf(url) === settings.WEB_DOMAIN) return url.replace(/^https?:\/\/[^/?#\\]*/i, '');
  // The app's own scheme leads to no host, unless a whole web address follows it.
  return OWN_SCHEME.test(link) && !/^\w+:\/\/\w+:/.test(link) ? link.replace(OWN_SCHEME, '/') : undefined;
}
