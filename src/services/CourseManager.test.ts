import assert from 'node:assert/strict';
import { test } from 'node:test';

import { CourseManager } from './CourseManager';

test('names are shown in the interface language, else in English, else in the main language of the space', () => {
  const cases = [
    ['ko', 'en', 'ko', 'ko'],
    ['ko', 'en', 'en', 'en'],
    ['ko', 'en', 'ja', 'en'],
    ['en', 'ko', 'ja', 'en'],
    ['ko', null, 'ja', 'ko'],
    ['ja', 'ko', 'en', 'ja'],
  ] as const;
  for (const [mainLanguage, subLanguage, locale, shown] of cases)
    assert.equal(CourseManager.getCourseLanguage({ mainLanguage, subLanguage }, locale), shown);
});

test('the subtitle of a premium space names its organisation, semester, fields and owner', () => {
  const names = (name: string) => [{ name, language: 'en' as const }];
  const space = {
    plan: 'PREMIUM' as const,
    instituteName: 'Hill School',
    institute: { id: 1, isSemesterActive: true, repeatSemester: true },
    year: 2026,
    semester: { translations: names('Spring') },
    customFieldContents: [{ translations: [{ name: 'Grade', language: 'en' as const, value: '3rd' }] }],
    translations: [{ name: 'Physics', language: 'en' as const, representative: 'Kim' }],
  };
  assert.equal(CourseManager.getCourseSubtitle(space, 'en'), 'Hill School 2026 Spring 3rd Physics Kim');
  assert.equal(CourseManager.getCourseCardSubtitle({ ...space, plan: 'BASIC' }, 'en'), 'Kim');
});

test('an administrator of the organisation owns and administers each of its spaces', () => {
  const space = { instituteAdmins: [{ userId: 1 }], courseAdminList: [{ userId: 2 }] };
  assert.deepEqual(
    [1, 2, 3].map((userId) => [CourseManager.isOwner(space, userId), CourseManager.isAdmin(space, userId)]),
    [
      [true, true],
      [false, true],
      [false, false],
    ],
  );
});
