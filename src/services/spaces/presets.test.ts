import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { InstituteType } from '../../wire/organisations';
import { getInitialCategory } from './presets';

test('a new space starts with the tags of its kind of school', () => {
  const cases: [type: InstituteType, kind: string, tags: string][] = [
    ['UNIVERSITY', 'school', '강의 자료 과제1 과제2 퀴즈 중간고사 기말고사 성적'],
    ['MIDDLE_SCHOOL', 'school', '수업 숙제 수행평가 쪽지시험 중간고사 기말고사 성적'],
    ['ACADEMY', 'school', '강의 자료 숙제 퀴즈 중간고사 기말고사 성적'],
    ['ACADEMY', 'company', '강의 자료 숙제 퀴즈 시험 성적'],
    ['UNIVERSITY', 'company', '강의 자료 과제 퀴즈 시험 성적'],
  ];
  for (const [type, kind, tags] of cases)
    assert.equal(
      getInitialCategory(type, kind)
        .map(({ translations }) => translations[0]?.name)
        .join(' '),
      tags,
    );
});
