import assert from 'node:assert/strict';
import fs from 'node:fs';
import { test } from 'node:test';

const folder = 'src/pictures/svg';

test('every drawing can be drawn in another size than its own', () => {
  const fixed = fs
    .readdirSync(folder)
    .filter((file) => !/<svg[^>]* viewBox=/.test(fs.readFileSync(`${folder}/${file}`, 'utf8')));
  assert.deepEqual(fixed, []);
});
