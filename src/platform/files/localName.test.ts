import assert from 'node:assert/strict';
import { test } from 'node:test';

import { localName } from './localName';

test('a downloaded file cannot leave its folder', () => {
  const names = {
    'a b.pdf': 'a b.pdf',
    '../../etc/passwd': 'passwd',
    'c:\\x.txt': 'x.txt',
    '..': 'file',
    'a/': 'file',
  };
  for (const [given, local] of Object.entries(names)) assert.equal(localName(given), local);
});
