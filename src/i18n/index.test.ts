import assert from 'node:assert/strict';
import { test } from 'node:test';

import dayjs from 'dayjs';

import { en } from './en';
import { i18n, setDeviceLocale, setDeviceLocaleCodeToLangModule, setI18nLocale, t } from './index';
import { ko } from './ko';

test('a language code selects its texts; English stands in for languages without texts', () => {
  const cases = [
    ['ko', 'ko', '확인'],
    ['ko-KR', 'ko', '확인'],
    ['ja-JP', 'ja', 'Confirm'],
    ['en-GB', 'en', 'Confirm'],
    ['fr', 'en', 'Confirm'],
    ['KO', 'en', 'Confirm'],
    ['', 'en', 'Confirm'],
  ] as const;
  for (const [code, locale, text] of cases) {
    setI18nLocale(code);
    assert.equal(i18n.locale, locale);
    assert.equal(t('Word_Confirm'), text);
  }
});

test('a device speaks its own language, and its dates are English or Korean', () => {
  const cases = [
    ['ko-KR', 'ko', 'ko'],
    ['ja-JP', 'ja', 'ko'],
    ['en-US', 'en', 'en'],
    ['fr-FR', 'en', 'ko'],
  ] as const;
  for (const [device, language, dates] of cases) {
    setDeviceLocale(device);
    setI18nLocale('en');
    setDeviceLocaleCodeToLangModule();
    assert.deepEqual([i18n.locale, dayjs.locale()], [language, dates], device);
  }
  dayjs.locale('en');
});

test('placeholders are filled wherever they stand; values that a text does not name are left out', () => {
  const period = { month: 5, date: 3, weekday: '금요일', start: '01:00', end: '02:00' };
  const change = { presentAuthority: 'Owner', newAuthority: 'Admin' };
  setI18nLocale('en');
  assert.equal(t('Z990_shutDown_text_period', period), '5 3. 01:00-02:00 (KST)');
  assert.equal(t('freeMember_alert_changeAuthority', change).split('Owner').length, 3);
  assert.equal(t('G020_010_text_force_update_android_3'), '');
  setI18nLocale('ko');
  assert.equal(t('Z990_shutDown_text_period', period), '5월 3일(금요일) 01:00 - 02:00');
});

const allTexts = (areas: (() => Record<string, string>)[]) => new Map(areas.flatMap((area) => Object.entries(area())));
const [english, korean] = [allTexts(en), allTexts(ko)];

test('both languages hold the same texts with the same placeholders', () => {
  assert.deepEqual([...korean.keys()], [...english.keys()]);
  const placeholders = (text = '') => [...new Set(text.match(/%{\w+}/g))].sort().join();
  const differing = [...english.keys()].filter(
    (key) => placeholders(english.get(key)) !== placeholders(korean.get(key)),
  );
  assert.deepEqual(differing.sort(), [
    'Word_Return_wArgs',
    'Z990_shutDown_text_period',
    'myHistory_placeholder_chats',
    'premium_detailed_info',
    'sign_out',
  ]);
});

test('tabs are told apart by their texts, which name their routes', () => {
  for (const texts of [english, korean])
    for (const bar of ['global_navigation_bar_', 'local_navigation_bar_']) {
      const names = [...texts].flatMap(([key, text]) => (key.startsWith(bar) ? [text] : []));
      assert.equal(new Set(names).size, names.length);
    }
});
