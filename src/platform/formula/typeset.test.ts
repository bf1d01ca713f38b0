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

test('what is seen through a window ends at its edges', () => {
  const frame = windowed(transformed(whole, 'scale(1,-1)'), { x: 10, y: 100 }, '0 -50 80 500');
  assert.equal(placed('M0 -900V900H60Z', frame), 'M10 -100V-600H70Z');
});
