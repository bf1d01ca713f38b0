import {
  ExpiredInstituteError,
  InstituteInactivatedCodeError,
  InstituteInvalidCodeError,
  NoPermission,
} from '../../src/wire/errorCodes';
import type { CourseUpdateDto, FreeCourseCreateDto, PremiumCourseCreateDto } from '../../src/wire/records/spaceBodies';
import { pick } from '../answers';
import { refuse } from '../refusal';
import { type Account, type Institute, newCode, newId, type Space, type State } from '../state';
import { fullName, instituteOf, isInstituteAdmin, joinInstitute } from './members';
import { join } from './membership';

/** The organisation whose members may create spaces with this code. */
export function instituteByCode(state: State, code: string): Institute {
  const institute = state.institutes.find(({ premiumCode }) => premiumCode === code.toUpperCase());
  if (!institute) return refuse(400, InstituteInvalidCodeError);
  if (institute.isExpired) refuse(400, ExpiredInstituteError);
  if (!institute.isCodeActive) refuse(400, InstituteInactivatedCodeError);
  return institute;
}

function openFreeInstitute(state: State, me: Account, body: FreeCourseCreateDto): Institute {
  const id = newId(state);
  const institute: Institute = {
    id,
    alias: `free-${id}`,
    type: body.instituteType,
    plan: 'FREE',
    premiumCode: newCode(state),
    isCodeActive: true,
    isExpired: false,
    useCoursework: false,
    translations: [{ language: me.language, name: body.instituteName ?? (me.profile ? fullName(me.profile) : '') }],
    logoUrl: body.instituteLogoUrl ?? '',
    members: [],
  };
  state.institutes.push(institute);
  joinInstitute(state, institute, me, 'OWNER');
  return institute;
}

export function createFreeSpace(state: State, me: Account, body: FreeCourseCreateDto): Space {
  const institute = body.instituteId ? instituteOf(state, body.instituteId) : openFreeInstitute(state, me, body);
  if (institute.plan !== 'FREE') refuse(403, NoPermission);
  return createSpace(state, me, institute, body);
}

/** Administrators of a premium organisation need no code. */
export function createPremiumSpace(state: State, me: Account, body: PremiumCourseCreateDto): Space {
  const institute = instituteOf(state, body.instituteId);
  if (!isInstituteAdmin(institute, me) && instituteByCode(state, body.code ?? '') !== institute)
    refuse(403, InstituteInvalidCodeError);
  return createSpace(state, me, institute, body);
}

function createSpace(
  state: State,
  me: Account,
  institute: Institute,
  body: FreeCourseCreateDto | PremiumCourseCreateDto,
): Space {
  const id = newId(state);
  const isPremium = institute.plan !== 'FREE';
  const roles = body.roles.map((role) => ({
    ...pick(role, 'permission', 'translations'),
    id: newId(state),
    courseId: id,
  }));
  const space: Space = {
    id,
    instituteId: institute.id,
    translations: body.translations,
    mainLanguage: body.mainLanguage,
    subLanguage: body.subLanguage ?? null,
    logoUrl: body.logoUrl,
    plan: isPremium ? 'PREMIUM' : 'BASIC',
    isActive: true,
    isCocreateActive: ('isCocreateActive' in body && body.isCocreateActive) || false,
    isCourseworkActive: isPremium,
    roles,
    entryCodes: [
      { permission: 'ADMIN', code: newCode(state), isActive: true },
      { permission: 'PARTICIPANT', code: newCode(state), isActive: true },
    ],
    tags: body.categories.map(({ translations }, categoryIndex) => ({
      id: newId(state),
      courseId: id,
      categoryIndex,
      translations,
    })),
    shortcuts: [],
    sections: [],
    members: [],
    lastPostIndex: 0,
  };
  const nameOf = ({ translations }: { translations: { name: string }[] }) => translations[0]?.name;
  const own = roles.find((role) => role.permission === 'ADMIN' && nameOf(role) === nameOf(body.establisherRole));
  state.spaces.push(space);
  join(state, space, me, (own ?? roles[0])?.id ?? 0, { isOwner: true });
  return space;
}

export function updateSpace(space: Space, update: CourseUpdateDto) {
  const { translations, logoUrl, isActive, isCourseworkActive, isCocreateActive } = update;
  for (const { language, ...names } of translations ?? []) {
    const present = space.translations.find((translation) => translation.language === language);
    if (present) Object.assign(present, names);
    else space.translations.push({ name: '', representative: '', language, ...names });
  }
  space.logoUrl = logoUrl ?? space.logoUrl;
  space.isActive = isActive ?? space.isActive;
  space.isCourseworkActive = isCourseworkActive ?? space.isCourseworkActive;
  space.isCocreateActive = isCocreateActive ?? space.isCocreateActive;
}
