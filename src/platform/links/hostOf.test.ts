import assert from 'node:assert/strict';
import { test } from 'node:test';

import { hostOf } from './hostOf';

test('an address can not pretend to lead elsewhere', () => {
  const cases = {
    'https://Quorvel.example/course/1': 'quorvel.example',
    'http://quorvel.example:8080?x=/a': 'quorvel.example',
    'https://quorvel.example@evil.example/': 'evil.example',
    'https://quorvel.example:secret@evil.example#quorvel.example': 'evil.example',
    'https://evil.example\\@quorvel.example': 'evil.example',
    'https://quorvel.example.evil.example': 'quorvel.example.evil.example',
    'javascript://quorvel.example/%0aalert(1)': undefined,
    'quorvel.example': undefined,
    'https://': undefined,
  };
  for (const [address, host] of Object.entries(cases)) assert.equal(hostOf(address), host, address);
});
