import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Device } from '../platform/device/types';
import { describeDevice } from './deviceFacts';

const phone: Device = {
  os: 'android',
  brand: '',
  model: '',
  isTablet: false,
  hasNotch: true,
  id: undefined,
  appVersion: '4.2.9',
  buildNumber: '1',
  screen: { width: 360, height: 800 },
  window: { width: 360, height: 740 },
  statusBarHeight: 30,
};

test('each kind of phone leaves its own space around the screen', () => {
  const spaces = (device: Partial<Device>) => {
    const facts = describeDevice({ ...phone, ...device }, 'en-US', 'https://api.example');
    return [facts.safeAreaTopSpace, facts.safeAreaBottomSpace, facts.buttonBottomSpace, facts.navigationBarHeight];
  };
  assert.deepEqual(spaces({}), [0, 0, 24, 90]);
  assert.deepEqual(spaces({ os: 'ios' }), [44, 34, 0, 0]);
  assert.deepEqual(spaces({ os: 'ios', hasNotch: false }), [20, 0, 24, 0]);
});

test('a device is Korean by the language of its locale', () => {
  const language = (locale: string) => describeDevice(phone, locale, '').languageCode;
  assert.deepEqual(['ko-KR', 'ja-JP', 'en-KR'].map(language), ['ko', 'en', 'en']);
});
