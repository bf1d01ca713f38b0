import assert from 'node:assert/strict';
import { test } from 'node:test';

import { getDataFromQuill } from './richText';

const codeLine = { insert: '\n', attributes: { 'code-block': true } };
const read = (...ops: object[]) => getDataFromQuill(JSON.stringify({ ops }));

test('a delta is sorted into text, code, formulas and films', () => {
  const texts = read(
    { insert: 'Look ' },
    { insert: 'here', attributes: { bold: true } },
    { insert: ':\nlet a = 1;' },
    codeLine,
    { insert: 'let b = 2;' },
    codeLine,
    { insert: { formula: 'e=mc^2' } },
    { insert: { video: 'https://films.example/1' } },
    { insert: 'Clear?\n' },
  );
  assert.deepEqual(texts, {
    plainTexts: 'Look here:\n\nClear?',
    codeTexts: 'let a = 1;\nlet b = 2;',
    formulaTexts: ['e=mc^2'],
    videoTexts: ['https://films.example/1'],
  });
});

test('a film before an empty line of code takes nothing with it', () => {
  const texts = read({ insert: 'Watch this\n' }, { insert: { video: 'https://films.example/1' } }, codeLine);
  assert.equal(texts.plainTexts, 'Watch this');
  assert.deepEqual(texts.videoTexts, ['https://films.example/1']);
});

test('a text that is no delta is shown as it stands', () => {
  for (const text of ['Hello\n', 'Oops, sorry', 'say "ops"', '{"ops":', '{"ops":1}', '"ops"'])
    assert.equal(getDataFromQuill(text).plainTexts, text);
  assert.equal(getDataFromQuill(null).plainTexts, '');
  assert.equal(read().plainTexts, '');
});

test('a text of a strange program harms nobody', () => {
  const strange = [
    null,
    5,
    'a',
    [],
    {},
    { insert: null },
    { insert: 5 },
    { insert: [] },
    { insert: {}, attributes: null },
  ];
  const embeds = [null, 5, {}].flatMap((embed) => [{ insert: { formula: embed } }, { insert: { video: embed } }]);
  const { ops } = { ops: [{ insert: 'a' }, ...strange, ...embeds, codeLine, { insert: 'b' }] };
  const texts = getDataFromQuill(JSON.stringify({ ops }));
  assert.deepEqual(texts, { plainTexts: 'a\nb', codeTexts: '', formulaTexts: [], videoTexts: [] });
  assert.equal(getDataFromQuill({ ops } as never).plainTexts, '');
});

test('more formulas, films or links than anybody writes are cut', () => {
  const endless = 'x'.repeat(1_000_000);
  const embeds = Array.from({ length: 100 }, () => [{ insert: { formula: endless } }, { insert: { video: endless } }]);
  const links = Array.from({ length: 2000 }, () => ({ insert: 'a', attributes: { link: 'https://example.com' } }));
  const texts = read(...embeds.flat(), ...links);
  assert.ok(JSON.stringify(texts).length < 50_000);
});

test('a text is read once', () => {
  assert.equal(read({ insert: 'again' }), read({ insert: 'again' }));
});
