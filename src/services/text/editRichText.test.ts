import assert from 'node:assert/strict';
import { test } from 'node:test';

import { editRichText } from './editRichText';
import { getDataFromQuill } from './richText';
import { toRichText } from './toRichText';

const formula = { insert: { formula: 'r^2' } };
const video = { insert: { video: 'https://films.example/1' } };
const edit = (ops: object[], words: string) =>
  (JSON.parse(editRichText(JSON.stringify({ ops }), words)) as { ops: unknown[] }).ops;

test('formulas and videos stay where they were among the words', () => {
  const post = [{ insert: '\nThe area is ' }, formula, { insert: ' for every circle.\n' }, video, { insert: '\n' }];
  assert.deepEqual(edit(post, 'The area is  for each circle.'), [
    { insert: '\nThe area is ' },
    formula,
    { insert: ' for each circle.\n' },
    video,
    { insert: '\n' },
  ]);
  assert.deepEqual(edit(post, 'See https://a.example'), [
    { insert: '\nSee ' },
    { insert: 'https://a.example', attributes: { link: 'https://a.example' } },
    formula,
    { insert: '\n' },
    video,
    { insert: '\n' },
  ]);
  assert.deepEqual(edit(post, ''), [{ insert: '\n' }, formula, { insert: '\n' }, video, { insert: '\n' }]);
});

test('links, formats and lists of an editor stay with their words', () => {
  const bold = { attributes: { bold: true } };
  const form = { attributes: { link: 'https://forms.example/7' } };
  const item = { insert: '\n', attributes: { list: 'bullet' } };
  const post = [
    { insert: 'Fill in ' },
    { insert: 'the from', ...form },
    { insert: ' until ' },
    { insert: 'Fridday 😀', ...bold },
    { insert: '.\npen' },
    item,
    { insert: 'paper' },
    item,
  ];
  const words = 'Fill in the from until Fridday 😀.\npen\npaper';
  assert.deepEqual(edit(post, words), post);
  assert.deepEqual(edit(post, 'Fill in the form until Fridday 😀.\npen\npaper'), [
    post[0],
    { insert: 'the form', ...form },
    ...post.slice(2),
  ]);
  assert.deepEqual(edit(post, `${words}\nruler`), [...post, { insert: 'ruler' }, item]);
  assert.deepEqual(edit(post, 'Please fill in the from until Friday 😁.\npen\npaper'), [
    { insert: 'Please fill in ' },
    ...post.slice(1, 3),
    { insert: 'Friday 😁', ...bold },
    ...post.slice(4),
  ]);
  assert.deepEqual(edit(post, 'Never mind'), [{ insert: 'Never mind' }, item]);
});

test('a link stays in languages that are written without blanks', () => {
  const link = { attributes: { link: 'https://forms.example/7' } };
  for (const [before, linked, old, corrected] of [
    ['レポートは', 'こちら', 'から提出してくだいさ。', 'から提出してください。'],
    ['请在', '这里', '提交报告，截止到星期四。', '提交报告，截止到星期五。'],
    ['ส่งรายงานได้', 'ที่นี่', 'ภายในวันศุก', 'ภายในวันศุกร์'],
  ] as const)
    assert.deepEqual(
      edit([{ insert: before }, { insert: linked, ...link }, { insert: `${old}\n` }], before + linked + corrected),
      [{ insert: before }, { insert: linked, ...link }, { insert: `${corrected}\n` }],
    );
});

test('words that hold an address lead where they did', () => {
  for (const [linked, link] of [
    ['meet.example 접속', 'https://meet.example/j/1?pwd=2'],
    ['main.py', 'https://files.example/7'],
    ['https://school.example', 'https://school.example/notices/12'],
  ] as const) {
    const post = [{ insert: '과제: ' }, { insert: linked, attributes: { link } }, { insert: ' 3시\n' }];
    assert.deepEqual(edit(post, `과제: ${linked} 4시`), [...post.slice(0, 2), { insert: ' 4시\n' }]);
    const other = 'https://other.example';
    assert.deepEqual(edit(post, `과제: ${other} 3시`), [
      post[0],
      { insert: other, attributes: { link: other } },
      post[2],
    ]);
  }
});

test('an address that is written on leads to where it says', () => {
  const post = JSON.parse(toRichText('https://a.example is open')) as { ops: object[] };
  for (const words of ['https://a.example/b is open', 'The school is open', 'See https://a.example'])
    assert.deepEqual({ ops: edit(post.ops, words) }, JSON.parse(toRichText(words)));
});

test('a text of words alone is written anew', () => {
  for (const old of ['plain', toRichText('old words'), toRichText(''), '{"ops":[]}'])
    assert.equal(editRichText(old, 'new'), toRichText('new'));
  const long = 'word '.repeat(2000);
  assert.equal(getDataFromQuill(editRichText(toRichText(long), `${long}more`)).plainTexts, `${long}more`);
});
