import assert from 'node:assert/strict';
import { test } from 'node:test';

import { placed, transformed, whole, windowed } from './outlines';
import { typeset } from './typeset';

const shapesOf = (tex: string) => typeset(tex)?.shapes.map(({ colour, line }) => [colour, line]);

test('a formula is drawn in as few shapes as its colours and lines allow', () => {
  const filled = [undefined, undefined];
  assert.deepEqual(shapesOf('\\frac{-b \\pm \\sqrt{b^2-4ac}}{2a}'), [filled]);
  assert.deepEqual(shapesOf('\\colorbox{yellow}{x}+\\boxed{y}'), [['yellow', undefined], filled, [undefined, 67]]);
  assert.deepEqual(
    typeset('\\text{넓이}=r')?.letters.map(({ text }) => text),
    ['넓', '이'],
  );
  assert.equal(typeset('\\frac{1'), undefined);
});

test('a formula that would hold up the app, or change others, stands as written', () => {
  const nested = (levels: number) => '\\xrightarrow{'.repeat(levels) + 'x' + '}'.repeat(levels);
  for (const tex of [
    '\\def\\a#1{\\frac{#1}{#1}}\\a{\\a{\\a{x}}}',
    '\\DeclareMathOperator{\\sin}{cos}\\sin',
    '\\definecolor{red}{rgb}{0,1,0}x',
    '\\raise1000000em{x}',
    '\\hspace{1000000em}x',
    'x+'.repeat(1000),
    nested(40),
  ])
    assert.equal(typeset(tex), undefined, tex);
  assert.ok(typeset(nested(5)));
  assert.ok(typeset('\\lim_{x\\to0}\\frac{\\sin x}{\\left(1+\\sqrt{\\frac{a_{n_k}}{b}}\\right)}'));
});

test('what is seen through a window ends at its edges', () => {
  const frame = windowed(transformed(whole, 'scale(1,-1)'), { x: 10, y: 100 }, '0 -50 80 500');
  assert.equal(placed('M0 -900V900H60Z', frame), 'M10 -100V-600H70Z');
});
