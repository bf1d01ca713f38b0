import dayjs from 'dayjs';
import 'dayjs/locale/ko';

import { en } from './en';
import { ko } from './ko';

export const LanguageCode = { ko: 'ko', en: 'en', ja: 'ja' } as const;
export type LanguageCode = (typeof LanguageCode)[keyof typeof LanguageCode];

type Texts = typeof en;
export type TextKey = keyof Texts;

type Values = Record<string, string | number>;
type Placeholder<Text> = Text extends `${string}%{${infer Name}}${infer Rest}` ? Name | Placeholder<Rest> : never;
/** A text with placeholders wants a value for each of them; more than the text names may be given. */
type ValuesOf<Key extends TextKey> = Key extends TextKey
  ? [Placeholder<Texts[Key]>] extends [never]
    ? [values?: Values]
    : [values: Record<Placeholder<Texts[Key]>, string | number> & Values]
  : never;

export const i18n = {
  /** The device's whole tag until a language is set, from then on a `LanguageCode`. */
  locale: '',
  t,
};

let deviceLocale = '';

/** For the entry of the app; tests go without a device. */
export function setDeviceLocale(tag: string) {
  deviceLocale = tag;
  i18n.locale = tag;
}

function languageOf(locale: string): LanguageCode {
  const language = locale.slice(0, 2);
  return language === LanguageCode.ko || language === LanguageCode.ja ? language : LanguageCode.en;
}

export const currentLanguage = () => languageOf(i18n.locale);

/** The text of a key in the interface's language; in English for a language without texts. */
export function t<Key extends TextKey>(key: Key, ...[values]: ValuesOf<Key>): string {
  // Written so, only the table that is read gets loaded.
  const text = currentLanguage() === LanguageCode.ko ? ko[key] : en[key];
  return values ? text.replace(/%{(\w+)}/g, (gap, name: string) => String(values[name] ?? gap)) : text;
}

export function setI18nLocale(code: string) {
  i18n.locale = languageOf(code);
}

/** On every device that isn't English, the date library speaks Korean. */
export function setDeviceLocaleCodeToLangModule() {
  setI18nLocale(deviceLocale);
  dayjs.locale(deviceLocale.startsWith(LanguageCode.en) ? 'en' : 'ko');
}
