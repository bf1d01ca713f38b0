import { currentLanguage, LanguageCode } from '../../i18n';
import type { AnonymousNickname } from '../../wire/records/authors';

interface Translation {
  name: string;
  language: string;
}

/** A blank for a thing without a name, so that its line keeps its height. */
export function getNameFromTranslation(
  translations: readonly Translation[] | null | undefined,
  language: string = currentLanguage(),
) {
  const first = translations?.[0]?.name;
  if (!first) return ' ';
  return translations.find((entry) => entry.name && entry.language === language)?.name ?? first;
}

/** A tag is known by its first name, whatever the interface's language. */
export const nameOfTag = ({ translations }: { translations?: readonly Translation[] | null }) =>
  translations?.[0]?.name ?? '';

export function getDisplayName(firstName: string | null | undefined, lastName: string | null | undefined) {
  const [first, last] = [firstName ?? '', lastName ?? ''];
  if (currentLanguage() !== LanguageCode.ko) return `${first} ${last}`;
  // Only names in Korean, Chinese or Japanese letters stand as one word.
  return /(?![\u3040-\u9fff가-힣])\p{L}/u.test(last + first) ? `${last} ${first}`.trim() : last + first;
}

export function getAnonymousName(
  nickname: Pick<AnonymousNickname, 'ko' | 'en'> | null | undefined,
  language: string = currentLanguage(),
) {
  return language === LanguageCode.ko ? nickname?.ko : nickname?.en;
}

export function shortenText(text: string | null | undefined, limit = 14) {
  if (!text) return '';
  return text.length > limit ? `${text.slice(0, limit)}..` : text;
}

export const validateAuthorProfile = (author: { profile?: unknown } | null | undefined) => Boolean(author?.profile);
