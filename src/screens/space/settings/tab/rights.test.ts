import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { InstitutePlan } from '../../../../wire/organisations';
import { validateRenderMenu, type PermissionKind } from './rights';

test('settings show by the right in the space and the plan of the organisation', () => {
  const kinds: PermissionKind[] = ['all', 'all_admin', 'premium_admin', 'cocreate'];
  const nobody = { isAdmin: false, isCocreateActive: false };
  const admin = { ...nobody, isAdmin: true };
  const cases: [what: typeof nobody, plan: InstitutePlan, seen: string][] = [
    [nobody, 'PREMIUM', 'all'],
    [{ ...nobody, isCocreateActive: true }, 'TRIAL', 'all cocreate'],
    [{ ...nobody, isCocreateActive: true }, 'FREE', 'all'],
    [admin, 'FREE', 'all all_admin'],
    [admin, 'TRIAL', 'all all_admin premium_admin cocreate'],
  ];
  for (const [space, plan, seen] of cases)
    assert.equal(kinds.filter((kind) => validateRenderMenu(kind, space, plan)).join(' '), seen);
});
