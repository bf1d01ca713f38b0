import assert from 'node:assert/strict';
import { test } from 'node:test';

import { localName } from './localName';

test('a downloaded file has a name that the phone takes, in the folder meant for it', () => {
  const names = {
    'a b.pdf': 'a b.pdf',
    '../../etc/passwd': 'passwd',
    'c:\\x.txt': 'x.txt',
    '[과제] 1|2.pdf': '_과제_ 1_2.pdf',
    '..': 'file',
    'a/': 'file',
    [`${'가'.repeat(100)}.pdf`]: `${'가'.repeat(76)}.pdf`,
  };
  for (const [given, local] of Object.entries(names)) assert.equal(localName(given), local);
});
