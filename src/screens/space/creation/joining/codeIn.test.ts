import assert from 'node:assert/strict';
import { test } from 'node:test';

import { codeIn } from './codeIn';

test('a link gives its code, and a code is sent as it was written', () => {
  const cases = [
    ['quorvel.example/AB12', 'AB12'],
    [' https://quorvel.example/AB12/ ', 'AB12'],
    ['https://quorvel.example/AB12?from=mail', 'AB12'],
    ['https://quorvel.example/main/search?entryCode=AB12&from=mail', 'AB12'],
    ['Participant Code: AB12 Participant Link: quorvel.example/AB12', 'AB12'],
    [' ab12 ', ' ab12 '],
    ['\u200bab12', 'ab12'],
    ['\u200equorvel.example/AB12\u200e', 'AB12'],
    ['a/b', 'a/b'],
  ] as const;
  for (const [written, code] of cases) assert.equal(codeIn(written), code);
});
