import assert from 'node:assert/strict';
import { test } from 'node:test';

import { settings } from '../../platform/settings';
import { isLocalAddress, pictureAddress } from './pictureAddress';

test('a remote picture is asked for in the size of its box', () => {
  assert.equal(pictureAddress('users/1.png'), `${settings.CDN_URL}/users/1.png?d=600x600`);
  assert.equal(pictureAddress('https://a.example/b.png'), 'https://a.example/b.png?d=600x600');
  assert.equal(pictureAddress('https://a.example/b.png?signature=1'), 'https://a.example/b.png?signature=1');
  assert.equal(pictureAddress('a.png', 2.0457), `${settings.CDN_URL}/a.png?d=1227x600`);
  assert.equal(pictureAddress('a.png', 0.5), `${settings.CDN_URL}/a.png?d=600x1200`);
});

test('a picture is found whatever its file is called', () => {
  assert.equal(pictureAddress('a/Why #1? 50%.png'), `${settings.CDN_URL}/a/Why%20%231%3F%2050%25.png?d=600x600`);
  assert.equal(pictureAddress('a/화면 [1].png'), `${settings.CDN_URL}/a/화면%20%5B1%5D.png?d=600x600`);
  assert.equal(pictureAddress('a/%EA%B3%84.png'), `${settings.CDN_URL}/a/%EA%B3%84.png?d=600x600`);
});

test('files of the phone are no stored paths', () => {
  assert.deepEqual(['file:///a.png', 'content://a', 'data:image/png;base64,', 'files/a.png'].map(isLocalAddress), [
    true,
    true,
    true,
    false,
  ]);
});
