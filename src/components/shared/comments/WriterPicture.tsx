import { getAnonymousEmoji } from '../../../pictures/anonymousEmoji';
import { useMemberProfile } from '../../../services/institutes/instituteProfiles';
import { getAnonymousName } from '../../../services/text/names';
import type { AnonymousNickname } from '../../../wire/records/authors';
import { ProfileImage } from '../../core/ProfileImage';

/** Under what name somebody writes. */
export interface Identity {
  isAnonymous: boolean;
  /** Missing until it is known. */
  nickname?: AnonymousNickname | null;
}

export function useWriterName({ isAnonymous, nickname }: Identity) {
  const own = useMemberProfile();
  return (isAnonymous ? getAnonymousName(nickname) : own?.displayName) ?? '';
}

export function WriterPicture({ isAnonymous, nickname, radius }: Identity & { radius?: number }) {
  const own = useMemberProfile();
  const path = isAnonymous ? getAnonymousEmoji(nickname) : (own?.pictureUrl ?? null);
  return <ProfileImage profilePath={path} isAnonymous={isAnonymous} radius={radius} />;
}
