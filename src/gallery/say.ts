import { i18n, LanguageCode } from '../i18n';

/** A sample text in the language of the gallery. */
export const say = (english: string, korean: string) => (i18n.locale === LanguageCode.ko ? korean : english);
