import { currentLanguage } from '../i18n';
import {
  getAnonymousName,
  getDisplayName,
  getNameFromTranslation,
  shortenText,
  validateAuthorProfile,
} from './text/names';
import { getNumberFormat, hasUpdate } from './text/numbers';
import { getDataFromQuill } from './text/richText';

/** The date pattern of the interface's language. */
function getMomentFormat(withYear = true) {
  const patterns = {
    ko: ['YYYY년 M월 D일 A hh:mm', 'M월 D일 a h:mm'],
    ja: ['YYYY年 M月 D日 A h:mm', 'M月 D日 a h:mm'],
    en: ['MMM D, YYYY, hh:mm A', 'MMM D, h:mm a'],
  } as const;
  const [long, short] = patterns[currentLanguage()];
  return withYear ? long : short;
}

/** The parameter as it stands in the address, not decoded. */
function getUrlParameter(name: string, address: string) {
  return new RegExp(`[?&]${name}=([^&#]*)`).exec(address)?.[1] ?? null;
}

export const UniversalManager = {
  getNameFromTranslation,
  validateAuthorProfile,
  getDisplayName,
  getAnonymousName,
  shortenText,
  getNumberFormat,
  getMomentFormat,
  getDataFromQuill,
  hasUpdate,
  getUrlParameter,
};
