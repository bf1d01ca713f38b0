import assert from 'node:assert/strict';
import { test } from 'node:test';

import { isPartnerLink, readPartnerLink } from './partnerLink';

test('a partner link gives its first token and the address inside', () => {
  const next = encodeURIComponent(encodeURIComponent('https://quorvel.example/course/12/community/7?roomId=3'));
  const cases = {
    [`https://quorvel.example/auth/partner/connect?name=a&token=t%2B1&nextLink=${next}&token=t2#x`]: {
      token: 't+1',
      nextLink: 'https://quorvel.example/course/12/community/7?roomId=3',
    },
    'quorvelapp://quorvel.example/welcome/partners/signin?token=t': { token: 't' },
    'https://quorvel.example/welcome/partners/signin?name=a': undefined,
    'https://quorvel.example/welcome/partners/signin?token=t&nextLink=%25E0%25A4%25A': undefined,
  };
  for (const [url, expected] of Object.entries(cases)) assert.deepEqual(readPartnerLink(url), expected, url);
});

test('only pages of the service send people back from their organisation', () => {
  const links = {
    'https://quorvel.example/auth/partner/connect?token=t': true,
    'quorvelapp://https://quorvel.example/welcome/partners/signin?token=t': true,
    'quorvelapp://auth/partner/connect?token=t': true,
    'https://notquorvel.example/auth/partner/connect?token=t': false,
    'https://quorvel.example/course/12?from=/auth/partner/connect&token=t': false,
  };
  for (const [link, isOne] of Object.entries(links)) assert.equal(isPartnerLink(link), isOne, link);
});
