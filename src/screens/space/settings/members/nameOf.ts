import type { MemberResponseDto } from '../../../../wire/records/spaceMembers';

/** Who is only invited may have nothing but an address. */
export const nameOf = ({ profile, email }: Pick<MemberResponseDto, 'profile' | 'email'>) =>
  profile?.displayName || email;
