import assert from 'node:assert/strict';
import { test } from 'node:test';

import { visibleTabs } from './visibleTabs';

test('a space shows the tabs of its plan, its settings and the looker', () => {
  const cases = [
    ['BASIC', true, false, 'community content survey settings'],
    ['BASIC', false, true, 'community survey settings'],
    ['PREMIUM', true, true, 'community content survey analytics settings'],
    ['PREMIUM', true, false, 'community analytics settings'],
    ['PREMIUM', false, true, 'community content survey settings'],
    ['PREMIUM', false, false, 'community settings'],
  ] as const;
  for (const [plan, isAdmin, isCourseworkActive, expected] of cases) {
    const tabs = visibleTabs({ plan, isAdmin, isCourseworkActive });
    assert.equal(tabs.map((tab) => tab.replace('local_navigation_bar_', '')).join(' '), expected);
  }
});
