import { currentLanguage, t, type TextKey } from '../../../../i18n';
import type { NewSpace } from '../../../../services/navigation/routes';
import { getDisplayName } from '../../../../services/text/names';
import type { SignedInUser } from '../../../../state/UserAtom';
import type { Language } from '../../../../wire/accounts';
import type { InstituteType } from '../../../../wire/organisations';
import type { CategoryDto } from '../../../../wire/records/categories';
import type { RoleDto } from '../../../../wire/records/roles';
import type { SpaceDetailDto } from '../../../../wire/records/spaces';
import { Permission } from '../../../../wire/spaces';

/** A new space as far as it is written. */
export interface SpaceDraft {
  /** It is there now. */
  created?: SpaceDetailDto;
  /** That of the founder's account: in it they write. */
  language: Language;
  /** Only for a free space: where it is used. */
  instituteType?: InstituteType;
  name: string;
  representative: string;
  isCocreateActive: boolean;
  adminRoles: RoleDto[];
  participantRoles: RoleDto[];
  /** What its founder is called there: one of the administrators' roles. */
  ownRole?: RoleDto;
  tags: CategoryDto[];
  /** Names that are written below their lists and not added yet. */
  typed: { [list in NamedList]?: string };
}

export type NamedList = keyof typeof newItems;

const newItems = {
  adminRoles: { permission: Permission.Admin },
  participantRoles: { permission: Permission.Participant },
  tags: {},
};

const tags: TextKey[] = [
  'space_default_category_announcement',
  'space_default_category_notice',
  'space_default_category_class',
  'space_default_category_material',
  'space_default_category_homework',
  'space_default_category_quiz',
  'space_default_category_midterm',
  'space_default_category_finals',
  'space_default_category_grade',
  'space_default_category_curious',
  'space_default_category_communicate',
];

const named = (name: string, language: Language) => ({ translations: [{ name, language }] });

/** What the organisation gives its spaces, else what most spaces have. */
export function startDraft(place: NewSpace, { profile, ...account }: SignedInUser): SpaceDraft {
  // An account may have none yet, and no space is created without one.
  const language = account.language ?? currentLanguage();
  const roles = (permission: Permission, ...names: TextKey[]): RoleDto[] =>
    names.map((name) => ({ permission, ...named(t(name), language) }));
  return {
    language,
    name: '',
    representative: getDisplayName(profile?.firstName, profile?.lastName),
    isCocreateActive: false,
    adminRoles: place.baseAdminRoles ?? roles(Permission.Admin, 'Word_Admin', 'word_instructor', 'word_ta'),
    participantRoles: place.baseParticipantRoles ?? roles(Permission.Participant, 'Word_Participant'),
    tags: place.baseCategories ?? tags.map((tag) => named(t(tag), language)),
    typed: {},
  };
}

/** Takes something out of a list, but never the last one. */
export const removeFrom = (draft: SpaceDraft, list: NamedList, item: RoleDto | CategoryDto): Partial<SpaceDraft> =>
  draft[list].length > 1 ? { [list]: draft[list].filter((one) => one !== item) } : {};

/** Puts the name that is written below a list into it, unless one of that name is there. */
export function addTyped(draft: SpaceDraft, list: NamedList): SpaceDraft {
  // Keyboards put a blank behind a word, and the service takes no name that is nothing else.
  const name = draft.typed[list]?.trim();
  const isTaken = draft[list].some(({ translations }) => translations.some((one) => one.name === name));
  if (!name || isTaken) return draft;
  const items = [...draft[list], { ...newItems[list], ...named(name, draft.language) }];
  return { ...draft, [list]: items, typed: { ...draft.typed, [list]: '' } };
}

/** Whoever writes a name and goes on without adding it wants it too. */
export const addAllTyped = (draft: SpaceDraft) =>
  (['adminRoles', 'participantRoles', 'tags'] as const).reduce(addTyped, draft);

/** A change, or how to make one of the draft as it is by then: buttons act a moment after their touch. */
export type Edit = Partial<SpaceDraft> | ((draft: SpaceDraft) => Partial<SpaceDraft>);

/** Nobody is called by a role that is gone. */
export function editDraft(draft: SpaceDraft, edit: Edit): SpaceDraft {
  const next = { ...draft, ...(typeof edit === 'function' ? edit(draft) : edit) };
  return next.ownRole && !next.adminRoles.includes(next.ownRole) ? { ...next, ownRole: undefined } : next;
}

export const isComplete = (draft: SpaceDraft, isPremium = false) =>
  Boolean((isPremium || draft.instituteType) && draft.name && draft.representative && draft.ownRole) &&
  [draft.adminRoles, draft.participantRoles, draft.tags].every(({ length }) => length > 0);
