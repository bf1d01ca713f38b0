import type { RoleDto } from './roles';

/** Who wrote something, as a member of its space. */
export interface MemberAuthor {
  id: number;
  displayName: string;
  /** A picture's path, or the number of a default profile picture. */
  pictureUrl: string;
  email: string;
  /** Nothing for whoever is no member any more. */
  role: RoleDto | null;
}

export interface AuthorProfile extends MemberAuthor {
  isDeletedUser: boolean;
  isInactiveUser: boolean;
}

/** The name under which one user writes anonymously in one place. */
export interface AnonymousNickname {
  id: number;
  ko: string;
  /** Its second word names the animal of the picture. */
  en: string;
}

/** What a post or a comment tells of who wrote it. */
export interface Written {
  /** Not told of what is anonymous, but to administrators; one's own may come without as well. */
  author: MemberAuthor | null;
  nickname: AnonymousNickname | null;
  isAnonymous: boolean;
  /** Written in the name of the organisation. */
  isWrittenByInstituteAdmin: boolean;
  isDeletedUser: boolean;
  isInactiveUser: boolean;
}
