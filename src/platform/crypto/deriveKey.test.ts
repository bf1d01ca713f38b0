import assert from 'node:assert/strict';
import { pbkdf2Sync } from 'node:crypto';
import { test } from 'node:test';

import { settings } from '../settings';
import { deriveKey } from './deriveKey.web';

test('a browser derives the key that the phones derive', async (t) => {
  const { PASSWORD_HASH } = settings;
  t.after(() => Object.assign(settings, { PASSWORD_HASH }));
  for (const hash of ['SHA-1', 'SHA-256', 'SHA-512']) {
    settings.PASSWORD_HASH = hash;
    const expected = pbkdf2Sync('Pässw0rd', 'salt', 10_000, 64, hash.replace('-', ''));
    assert.deepEqual(await deriveKey('Pässw0rd', 'salt'), new Uint8Array(expected), hash);
  }
});
