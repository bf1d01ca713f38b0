import dayjs from 'dayjs';
import 'dayjs/locale/ko';

import { en } from './en';
import { ko } from './ko';

export const LanguageCode = { ko: 'ko', en: 'en', ja: 'ja' } as const;
export type LanguageCode = (typeof LanguageCode)[keyof typeof LanguageCode];

type Texts = typeof en;
export type TextKey = keyof Texts;

type Placeholder<Text> = Text extends `${string}%{${infer Name}}${infer Rest}` ? Name | Placeholder<Rest> : never;
type Values = Record<string, string | number>;
/** A text with placeholders wants a value for each of them; more than the text names may be given. */
type ValuesOf<Key extends TextKey> = Key extends TextKey
  ? [Placeholder<Texts[Key]>] extends [never]
    ? [values?: Values]
    : [values: Record<Placeholder<Texts[Key]>, string | number> & Values]
  : never;

const deviceLocale = () => Intl.DateTimeFormat().resolvedOptions().locale;

/** The text of a key in the current language; in English where the language has no table. */
export function t<Key extends TextKey>(key: Key, ...[values]: ValuesOf<Key>): string {
  const text = (isKorean(i18n.locale) && ko[key]) || en[key];
  return values ? text.replace(/%{(\w+)}/g, (gap, name: string) => String(values[name] ?? gap)) : text;
}

export const i18n = {
  /** The device's whole tag until a language is set, from then on a `LanguageCode`. */
  locale: deviceLocale(),
  t,
};

const isKorean = (locale: string) => locale.slice(0, 2) === LanguageCode.ko;

export function setI18nLocale(code: string) {
  const language = code.slice(0, 2);
  i18n.locale = language === LanguageCode.ko || language === LanguageCode.ja ? language : LanguageCode.en;
}

/** For every device that isn't English, dates are written in Korean. */
export function setDeviceLocaleCodeToLangModule() {
  setI18nLocale(deviceLocale());
  dayjs.locale(deviceLocale().slice(0, 2) === LanguageCode.en ? 'en' : 'ko');
}
