import assert from 'node:assert/strict';
import { test } from 'node:test';

import { checkSettings, environment } from './environment';

test('every missing setting is named by its variable', () => {
  assert.equal(checkSettings(environment), environment);
  assert.throws(() => checkSettings({ ...environment, CDN_URL: undefined, WEB_DOMAIN: '' }), {
    message: 'Missing settings: EXPO_PUBLIC_CDN_URL, EXPO_PUBLIC_WEB_DOMAIN',
  });
});
