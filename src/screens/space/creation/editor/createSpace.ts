import { ApiModule } from '../../../../api';
import { orDone } from '../../../../api/failures';
import type { NewSpace } from '../../../../services/navigation/routes';
import type { CategoryDto } from '../../../../wire/records/categories';
import type { RoleDto } from '../../../../wire/records/roles';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
import type { SpaceDraft } from './draft';

/** Roles and tags of an organisation have ids there, which mean nothing in the new space. */
const bareRole = ({ permission, translations }: RoleDto) => ({
  permission,
  translations: translations.map(({ language, name }) => ({ language, name })),
});
const bareTag = ({ translations }: CategoryDto) => ({
  translations: translations.map(({ name, language }) => ({ name, language })),
});

/** The free organisation that comes into being with its first space gets a logo. */
export async function createSpace(
  place: NewSpace,
  draft: SpaceDraft & Required<Pick<SpaceDraft, 'ownRole'>>,
  instituteLogoUrl?: string,
) {
  const { language, name, representative, isCocreateActive, instituteType } = draft;
  const common = {
    categories: draft.tags.map(bareTag),
    description: '',
    establisherRole: bareRole(draft.ownRole),
    logoUrl: '',
    mainLanguage: language,
    roles: [...draft.adminRoles, ...draft.participantRoles].map(bareRole),
    translations: [{ name, representative, language }],
  };
  if (place.isPremium) {
    const { instituteId, entryCode } = place;
    const premium = { ...common, instituteId, code: entryCode.toUpperCase(), isCocreateActive };
    return (await ApiModule.Course.POST_course_premium(premium)).data;
  }
  if (!instituteType) throw new Error('A free space needs the kind of its organisation');
  const free = { ...common, instituteId: place.instituteId, instituteType, instituteLogoUrl };
  return (await ApiModule.Course.POST_course(free)).data;
}

const without = <One extends CategoryDto | RoleDto>(ones: readonly One[], others: readonly (CategoryDto | RoleDto)[]) =>
  ones.filter(({ translations: [named] }) => others.every(({ translations: [other] }) => other?.name !== named?.name));

/** A space that had arrived, though nobody heard of it, becomes what is wanted by now. */
export async function correctSpace({ id, mainLanguage, myMemberInfo, ...there }: SpaceDetailDto, draft: SpaceDraft) {
  const { Category, Course } = ApiModule;
  const tags = there.categories ?? [];
  const roles = [...draft.adminRoles, ...draft.participantRoles];
  for (const tag of without(draft.tags, tags)) await Category.POST_categories({ ...bareTag(tag), courseId: id });
  for (const tag of without(tags, draft.tags)) await orDone(Category.DELETE_categories(tag.id));
  for (const role of without(roles, there.roles)) await Course.POST_role({ ...bareRole(role), courseId: id });
  for (const role of without(there.roles, roles))
    // Its founder is called by that one.
    if (role.id !== myMemberInfo.role.id) await orDone(Course.DELETE_course_role(role.id));
  const translations = [{ name: draft.name, representative: draft.representative, language: mainLanguage }];
  return (await Course.PATCH_course(id, { translations })).data;
}
