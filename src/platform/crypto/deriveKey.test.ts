import assert from 'node:assert/strict';
import { pbkdf2Sync } from 'node:crypto';
import { test } from 'node:test';

import { settings } from '../settings';
import { deriveKey } from './deriveKey.web';
import { deriveSlowly } from './deriveSlowly';

const expected = (hash: string) => new Uint8Array(pbkdf2Sync('Pässw0rd', 'salt', 10_000, 64, hash.replace('-', '')));
const bytes = (text: string) => new TextEncoder().encode(text);

test('a browser derives the key that the phones derive, with its own cryptography and without', async () => {
  assert.deepEqual(await deriveKey('Pässw0rd', 'salt'), expected(settings.PASSWORD_HASH));
  for (const hash of ['SHA-1', 'SHA-256', 'SHA-512'])
    assert.deepEqual(await deriveSlowly(hash, bytes('Pässw0rd'), bytes('salt'), 10_000), expected(hash));
});
