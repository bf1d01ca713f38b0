import assert from 'node:assert/strict';
import { test } from 'node:test';

import { onePicker } from './onePicker';

test('a nervous finger opens one picker, and the next one once that has closed', async () => {
  let close = (_photo: string) => {};
  const first = onePicker(() => new Promise<string>((resolve) => (close = resolve)));
  assert.equal(await onePicker(async () => 'second'), undefined);
  close('first');
  assert.equal(await first, 'first');
  assert.equal(await onePicker(async () => 'next'), 'next');
});
