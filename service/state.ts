import type {
  CoursePlan,
  InstituteMemberRoleType,
  InstitutePlan,
  InstituteType,
  Language,
  Permission,
  Status,
  TopicEnum,
} from '../src/wire';
import type { CategoryResponseDto } from '../src/wire/records/categories';
import type { RoleResponseDto } from '../src/wire/records/roles';
import type { ShortcutDto } from '../src/wire/records/shortcuts';
import type { CourseTranslationResponse } from '../src/wire/records/spaces';
import type { TranslationDto } from '../src/wire/records/translations';
import { identities } from './demo/identities';
import { people } from './demo/people';
import { openInstitutes, openSpaces } from './demo/school';

export interface Account {
  id: number;
  /** The person's id at the sign-in server. */
  uuid: string;
  email?: string;
  language: Language;
  isInactive: boolean;
  profile?: { firstName: string; lastName: string; pictureUrl: string; message?: string };
  agreements: { topic: TopicEnum; version: number; createdAt: Date }[];
  lastSignInTime?: Date;
}

/** The profile that a person has inside one organisation. */
export interface InstituteMember {
  id: number;
  userId: number;
  roleType: InstituteMemberRoleType;
  displayName: string;
  pictureUrl: string;
  message: string;
}

export interface Institute {
  id: number;
  alias: string;
  type: InstituteType;
  plan: InstitutePlan;
  /** The code with which its spaces are created. */
  premiumCode: string;
  isCodeActive: boolean;
  isExpired: boolean;
  useCoursework: boolean;
  translations: TranslationDto[];
  logoUrl: string;
  members: InstituteMember[];
}

export interface SpaceMember {
  /** Also the number of the invitation, while the status is WAITING. */
  id: number;
  /** Missing while an address without an account is invited. */
  userId?: number;
  email: string;
  roleId: number;
  isOwner: boolean;
  status: Status;
  hasSeenInvitation: boolean;
  visitedAt?: Date;
}

export interface Space {
  id: number;
  instituteId: number;
  translations: CourseTranslationResponse[];
  mainLanguage: Language;
  subLanguage: Language | null;
  logoUrl: string;
  plan: CoursePlan;
  isActive: boolean;
  isCocreateActive: boolean;
  isCourseworkActive: boolean;
  roles: RoleResponseDto[];
  entryCodes: { permission: Permission; code: string; isActive: boolean }[];
  /** In their order. */
  tags: CategoryResponseDto[];
  shortcuts: ShortcutDto[];
  members: SpaceMember[];
}

/** All that one world remembers. */
export interface State {
  accounts: Account[];
  salts: Map<string, string>;
  institutes: Institute[];
  spaces: Space[];
  lastId: number;
}

/** A number for something new; nothing else in the world has it, whatever its kind. */
export const newId = (state: Pick<State, 'lastId'>) => ++state.lastId;

/** The living school of the demo data, as it stands at the given time. */
export function createState(now: Date): State {
  return {
    accounts: people.map(({ firstName, lastName, pictureUrl, ...person }) => ({
      ...person,
      isInactive: false,
      profile: { firstName, lastName, pictureUrl },
      agreements: [{ topic: 'SERVICE', version: 1, createdAt: now }],
    })),
    salts: new Map(identities.flatMap((identity) => ('salt' in identity ? [[identity.email, identity.salt]] : []))),
    institutes: openInstitutes(),
    spaces: openSpaces(now),
    lastId: 100_000,
  };
}
