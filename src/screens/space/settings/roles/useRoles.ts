import { ApiModule } from '../../../../api';
import { orDone } from '../../../../api/failures';
import { sendOnce } from '../../../../services/loading/sendOnce';
import { orTell, tell } from '../../../../services/overlays/tell';
import { loadSpaceRecord, useSpaceRecord } from '../../../../services/spaces/useSpaceRecord';
import type { RoleResponseDto } from '../../../../wire/records/roles';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
import { checkRole, type RoleDraft } from './checkRole';

export const languagesOf = ({ mainLanguage, subLanguage }: SpaceDetailDto) =>
  subLanguage ? [mainLanguage, subLanguage] : [mainLanguage];

const without = (roles: RoleResponseDto[], { id }: RoleResponseDto) => roles.filter((role) => role.id !== id);

/** The roles of the open space, as its record has them. */
export function useRoles() {
  const { change, amend, ...record } = useSpaceRecord();

  async function create(space: SpaceDetailDto, { names, permission }: Required<RoleDraft>) {
    const translations = languagesOf(space).map((language, index) => ({ name: names[index] ?? '', language }));
    const role = await sendOnce(
      ['role', space.id, names, permission],
      async () => (await ApiModule.Course.POST_role({ translations, permission, courseId: space.id })).data,
      async () => {
        const isIt = (one: RoleResponseDto) =>
          one.permission === permission && one.translations.some(({ name }) => name === names[0]);
        return (await loadSpaceRecord(space.id)).roles.find(isIt) ?? null;
      },
    );
    // There is such a role now, whatever becomes of the next load.
    amend((all) => ({ ...all, roles: [...without(all.roles, role), role] }));
  }

  return {
    record,

    add: async (space: SpaceDetailDto, draft: RoleDraft) => {
      const { names, permission } = draft;
      const fault = checkRole(draft, space.roles);
      if (fault) tell(fault, 'normal');
      if (fault || !permission) return false;
      const excuses = { 'role/already-existing-name': 'freeRole_toast_roleAlreadyExist' } as const;
      const isAdded = await orTell(create(space, { names, permission }), excuses, 'warning');
      // There may be others by now: of another administrator, or an earlier one of which nobody has heard.
      void record.reload();
      return isAdded;
    },

    remove: async (role: RoleResponseDto) => {
      const isRemoved = await orTell(
        change({
          about: `role ${role.id}`,
          to: 'gone',
          show: (all) => ({ ...all, roles: without(all.roles, role) }),
          send: () => orDone(ApiModule.Course.DELETE_course_role(role.id)),
        }),
        {
          'role/cannot-delete-using': 'freeRole_toast_cannotDelete_server',
          'role/at-least-one': 'freeRole_toast_atLeastOne',
        },
        'warning',
      );
      // Another administrator may have removed the others.
      if (!isRemoved) void record.reload();
    },
  };
}
