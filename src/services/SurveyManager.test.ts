import assert from 'node:assert/strict';
import { test } from 'node:test';

import { setI18nLocale } from '../i18n';
import { SurveyManager } from './SurveyManager';

test('a survey kept to its author is seen by nobody else', () => {
  const author = { id: 1 };
  const seenBy = (survey: Parameters<typeof SurveyManager.hasViewPermission>[0]) =>
    [1, 2].map((userId) => SurveyManager.hasViewPermission(survey, userId));
  assert.deepEqual(seenBy({ author, permission: 'AUTHOR' }), [true, false]);
  assert.deepEqual(seenBy({ author, permission: 'VIEW_TOGETHER' }), [true, true]);
  assert.deepEqual(seenBy({ permission: 'AUTHOR' }), [false, false]);
});

test('a draft is dated by its last change, any other survey by its start', () => {
  setI18nLocale('en');
  const dates = { openedAt: '2020-03-01T09:00:00', updatedAt: '2020-04-01T09:00:00' };
  assert.match(SurveyManager.getSurveyStatusDate({ ...dates, status: 'WRITING' }), /Apr 1, 2020/);
  assert.match(SurveyManager.getSurveyStatusDate({ ...dates, status: 'CLOSED' }), /Mar 1, 2020/);
});
