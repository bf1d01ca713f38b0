import { useState } from 'react';

import { getAnonymousEmoji } from '../../../../pictures/anonymousEmoji';
import { useMemberProfile } from '../../../../services/institutes/instituteProfiles';
import { useSource } from '../../../../services/loading/useSource';
import { getAnonymousName } from '../../../../services/text/names';
import type { AnonymousNickname } from '../../../../wire/records/authors';
import type { ThreadRequests } from '../threadRequests';

/** Whether people write under a nickname: that may be settled by the place, or left to them. Administrators never do. */
export type Anonymity = 'never' | 'named' | 'anonymous' | 'choice';

/** Under what name somebody writes. */
export function useIdentity(postId: number, anonymity: Anonymity, { loadNickname }: ThreadRequests) {
  const [isChosen, choose] = useState(false);
  const own = useMemberProfile();
  const mayHide = anonymity === 'anonymous' || anonymity === 'choice';
  const { data: nickname } = useSource<AnonymousNickname>({
    of: mayHide ? [postId] : null,
    load: async () => (await loadNickname()).data,
  });

  const as = (isAnonymous: boolean, hidden = nickname) => {
    if (isAnonymous) return { isAnonymous, name: getAnonymousName(hidden), picture: getAnonymousEmoji(hidden) };
    return { isAnonymous, name: own?.displayName, picture: own?.pictureUrl ?? null };
  };
  const isAnonymous = anonymity === 'anonymous' || (anonymity === 'choice' && isChosen);
  return {
    as,
    isAnonymous,
    choose,
    /** Nobody who wants to stay unknown is sent without the nickname: it is asked for again. */
    nicknameId: async () => (isAnonymous ? (nickname ?? (await loadNickname()).data).id : null),
  };
}
