import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Permission } from '../../../../wire/spaces';
import { checkRole, type RoleDraft } from './checkRole';

const role = (permission: Permission, ko: string, en: string, id = 1) => ({
  id,
  permission,
  translations: [
    { language: 'ko', name: ko },
    { language: 'en', name: en },
  ],
});
const roles = [role('ADMIN', '선생님', 'Teacher'), role('PARTICIPANT', '학생', 'Student')];
const full = Array.from({ length: 100 }, (_, id) => role('ADMIN', `${id}`, `${id}`, id));

test('a new role needs a level, a name in every language of the space, and none of its level may have it', () => {
  const cases: [draft: RoleDraft, said: string | undefined][] = [
    [{ names: ['조교', 'Tutor'], permission: 'ADMIN' }, undefined],
    [{ names: ['x'.repeat(20)], permission: 'PARTICIPANT' }, undefined],
    [{ names: ['학생'], permission: 'ADMIN' }, undefined],
    [{ names: ['  ', 'Tutor'] }, 'roleFree_toast_roleName'],
    [{ names: ['조교', 'Tutor'] }, 'roleFree_placeholder_authority'],
    [{ names: ['조교', 'x'.repeat(21)], permission: 'ADMIN' }, 'roleFree_toast_roleName_length'],
    [{ names: ['조교', ''], permission: 'ADMIN' }, 'roleFree_toast_language'],
    [{ names: ['조교', 'Teacher'], permission: 'ADMIN' }, 'freeRole_toast_roleAlreadyExist'],
  ];
  for (const [draft, said] of cases) assert.equal(checkRole(draft, roles), said);
  assert.equal(checkRole({ names: ['조교'], permission: 'ADMIN' }, full), 'F010_toastAlert_roleNumber_admin');
  assert.equal(checkRole({ names: ['조교'], permission: 'PARTICIPANT' }, full), undefined);
});
