import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { FcmData } from '../../state/NotificationAtom';
import { readLink } from './readLink';
import { readPush } from './readPush';

const place = { spaceId: 12, instituteId: undefined };
const content = (lectureType: string) => ({ ...place, to: 'content', contentId: 345, lectureType });

test('a link leads to the most precise place that it names', () => {
  const cases: [string, object | undefined][] = [
    ['/course/12', { ...place, to: 'space' }],
    ['/course/12/community/7', { ...place, to: 'post', postIndex: 7, roomId: undefined }],
    ['/course/12/community/7?roomId=3', { ...place, to: 'post', postIndex: 7, roomId: 3 }],
    ['/course/12/community/7?x=1&roomId=3#top', { ...place, to: 'post', postIndex: 7, roomId: 3 }],
    ['/course/12/community/7?x=1', { ...place, to: 'space' }],
    ['/course/12/community/7/survey/published/9', { ...place, to: 'survey', surveyId: 9 }],
    ['/course/12/survey/drafts/9', { ...place, to: 'survey', surveyId: 9 }],
    ['/content/12/vod/345', content('VOD')],
    ['/content/12/url/345', content('URL')],
    ['/content/12/note/345', content('NOTE')],
    ['/content/12/quiz/345', content('QUIZ')],
    ['/course/12/quiz/345', content('QUIZ')],
    ['/content/12/zoom/345', content('ZOOM_EXTERNAL')],
    ['/vod/345', undefined],
    ['/course/0', undefined],
    ['/course/12th', undefined],
    ['/main/search?entryCode=a%20b&x=1', { to: 'entryCode', code: 'a%20b' }],
    ['/course/12/settings/zoom?zoomOAuthSuccess=true', undefined],
    ['/', undefined],
  ];
  for (const [path, expected] of cases)
    for (const scheme of ['', 'quorvelapp://'])
      assert.deepEqual(readLink(`${scheme}https://quorvel.example${path}`), expected, path);
});

test('an address of somebody else leads nowhere', () => {
  for (const host of ['notquorvel.example', 'quorvel.example.evil.example', 'quorvel.example@evil.example'])
    assert.equal(readLink(`https://${host}/course/12`), undefined, host);
});

test('a push leads where its payload or its fields say', () => {
  const ids = { courseId: '12', instituteId: '4' };
  const known = { spaceId: 12, instituteId: 4 };
  const cases: [FcmData, object | undefined][] = [
    [{ payload: '{"link":"https://a.example","courseId":12}' }, { to: 'page', url: 'https://a.example' }],
    [
      { payload: '{"link":"","courseId":"12","instituteId":4,"postIndex":7,"roomId":"3"}' },
      { ...known, to: 'post', postIndex: 7, roomId: 3 },
    ],
    [{ payload: '{"courseId":12,"contentId":345,"contentType":"QUIZ"}' }, content('QUIZ')],
    [{ payload: '{"courseId":12,"contentId":345}', notificationType: 'VOD_START' }, content('ZOOM_EXTERNAL')],
    [{ payload: 'broken', courseId: '12' }, undefined],
    [{ payload: 'null' }, undefined],

    [ids, { ...known, to: 'space' }],
    [
      { ...ids, postIndex: '7', notificationType: 'NEW_NOTE' },
      { ...known, to: 'post', postIndex: 7, roomId: undefined },
    ],
    [{ courseId: '12', contentId: '345', postIndex: '7', notificationType: 'VOD_START' }, content('VOD')],
    [{ courseId: '12', contentId: '345', notificationType: 'QUIZ_ENDED' }, content('QUIZ')],
    [{ courseId: '12', contentId: '345', notificationType: 'NEW_CONTENT_CHAT' }, content('ZOOM_EXTERNAL')],
    [{ courseId: '12', contentId: '345' }, content('ZOOM_EXTERNAL')],
    [
      { ...ids, contentId: '345', joinUrl: 'https://meet.example' },
      { to: 'meeting', joinUrl: 'https://meet.example' },
    ],
    [
      { ...ids, surveyId: '9', notificationType: 'OPEN_SURVEY_NEW_TO_PARTICIPANTS' },
      { ...known, to: 'survey', surveyId: 9 },
    ],
    [
      { ...ids, surveyId: '9', notificationType: 'NEW_SURVEY' },
      { ...known, to: 'space' },
    ],
    [
      { ...ids, notificationType: 'COURSE_INVITATION' },
      { to: 'invitation', spaceId: 12 },
    ],
    [{ contentId: '345' }, undefined],
    [{}, undefined],
  ];
  for (const [data, expected] of cases) assert.deepEqual(readPush(data), expected, JSON.stringify(data));
});
