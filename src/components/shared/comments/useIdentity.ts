import { useState } from 'react';

import { useBackgroundSource } from '../../../services/loading/useSource';
import type { AnonymousNickname } from '../../../wire/records/authors';
import type { CommentDraft } from './draft';

/** Whether people write under a nickname: that may be settled by the place, or left to them. Administrators never do. */
export type Anonymity = 'never' | 'named' | 'anonymous' | 'choice';

export interface Hiding {
  anonymity: Anonymity;
  /** The nickname is shown before anybody asks for it. */
  showsNickname?: boolean;
}

/** Under what name a comment goes out. */
export function useIdentity(
  { anonymity, showsNickname = false }: Hiding,
  draft: CommentDraft,
  load: () => Promise<AnonymousNickname>,
) {
  const mayHide = anonymity === 'anonymous' || anonymity === 'choice';
  const isHidden = ({ isAnonymous }: CommentDraft) => mayHide && (isAnonymous || anonymity === 'anonymous');
  /** Asked for once. */
  const [isWanted, setWanted] = useState(showsNickname);
  if (isHidden(draft) && !isWanted) setWanted(true);
  const { data: nickname } = useBackgroundSource({ of: mayHide && isWanted ? [] : null, load });
  return {
    isHidden,
    identity: { isAnonymous: isHidden(draft), nickname },
    /** Nobody who wants to stay unknown is sent without the nickname: it is asked for again. */
    nicknameId: async () => (nickname ?? (await load())).id,
  };
}
