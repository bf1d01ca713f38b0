import dayjs from 'dayjs';
import 'dayjs/locale/ko';

import { en } from './en';
import { ko } from './ko';

export const LanguageCode = { ko: 'ko', en: 'en', ja: 'ja' } as const;
export type LanguageCode = (typeof LanguageCode)[keyof typeof LanguageCode];

type Area = ReturnType<(typeof en)[number]>;
type KeyOf<In> = In extends In ? keyof In : never;
type TextOf<Key extends string, In = Area> = In extends Record<Key, infer Text> ? Text : never;
export type TextKey = KeyOf<Area>;

type Values = Record<string, string | number>;
type Placeholder<Text> = Text extends `${string}%{${infer Name}}${infer Rest}` ? Name | Placeholder<Rest> : never;
/** A text with placeholders wants a value for each of them; more than the text names may be given. */
type ValuesOf<Key extends TextKey> = Key extends TextKey
  ? [Placeholder<TextOf<Key>>] extends [never]
    ? [values?: Values]
    : [values: Record<Placeholder<TextOf<Key>>, string | number> & Values]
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
  const text = find(key, currentLanguage() === LanguageCode.ko ? ko : en);
  return values ? text.replace(/%{(\w+)}/g, (gap, name: string) => String(values[name] ?? gap)) : text;
}

function find(key: TextKey, areas: readonly (() => { readonly [key in TextKey]?: string })[]) {
  for (const area of areas) {
    const text = area()[key];
    if (text !== undefined) return text;
  }
  return key;
}

export function setI18nLocale(code: string) {
  i18n.locale = languageOf(code);
}

/** On every device that isn't English, the date library speaks Korean. */
export function setDeviceLocaleCodeToLangModule() {
  setI18nLocale(deviceLocale);
  dayjs.locale(deviceLocale.startsWith(LanguageCode.en) ? 'en' : 'ko');
}
