import assert from 'node:assert/strict';
import { test } from 'node:test';

import { setI18nLocale } from '../../i18n';
import { getAnonymousName, getDisplayName, getNameFromTranslation, shortenText } from './names';

test('a translated name is the wanted one, else the first', () => {
  const names = [
    { name: 'Class 1', language: 'en' },
    { name: '', language: 'ko' },
    { name: '1반', language: 'ko' },
  ];
  assert.equal(getNameFromTranslation(names, 'ko'), '1반');
  assert.equal(getNameFromTranslation(names, 'ja'), 'Class 1');
  assert.equal(getNameFromTranslation(names.slice(1), 'ko'), ' ');
  assert.equal(getNameFromTranslation([], 'ko'), ' ');
});

test('names stand in the order of the language', () => {
  setI18nLocale('ko');
  assert.equal(getDisplayName('길동', '홍'), '홍길동');
  assert.equal(getDisplayName('길동 (3반)', '홍'), '홍길동 (3반)');
  assert.equal(getDisplayName('Emma', 'Carter'), 'Carter Emma');
  assert.equal(getDisplayName('Батболд', 'Ганбаатар'), 'Ганбаатар Батболд');
  assert.equal(getAnonymousName({ ko: '궁금한 고양이', en: 'Curious Cat' }), '궁금한 고양이');
  setI18nLocale('ja');
  assert.equal(getDisplayName('Jane', 'Doe'), 'Jane Doe');
  assert.equal(getAnonymousName({ ko: '궁금한 고양이', en: 'Curious Cat' }), 'Curious Cat');
});

test('only a text beyond the limit is shortened', () => {
  assert.equal(shortenText('fourteen chars'), 'fourteen chars');
  assert.equal(shortenText('fifteen chars !'), 'fifteen chars ..');
  assert.equal(shortenText('sevenths', 6), 'sevent..');
  assert.equal(shortenText(undefined), '');
});
