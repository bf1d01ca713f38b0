import { ApiModule } from '../../../../api';
import type { NewSpace } from '../../../../services/navigation/routes';
import type { CategoryDto } from '../../../../wire/records/categories';
import type { RoleDto } from '../../../../wire/records/roles';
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
    const premium = { ...common, instituteId, code: entryCode?.toUpperCase(), isCocreateActive };
    return (await ApiModule.Course.POST_course_premium(premium)).data;
  }
  if (!instituteType) throw new Error('A free space needs the kind of its organisation');
  const free = { ...common, instituteId: place.instituteId, instituteType, instituteLogoUrl };
  return (await ApiModule.Course.POST_course(free)).data;
}
