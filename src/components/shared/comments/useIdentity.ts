import { useState } from 'react';

import { useBackgroundSource } from '../../../services/loading/useSource';
import { ask } from '../../../services/overlays/ask';
import { Declined } from '../../../services/overlays/tell';
import type { AnonymousNickname } from '../../../wire/records/authors';
import type { CommentDraft } from './draft';

/** Whether people write under a nickname: that may be settled by the place, or left to them. Administrators never do. */
export type Anonymity = 'never' | 'named' | 'anonymous' | 'choice';

export interface Hiding {
  anonymity: Anonymity;
  /** The nickname is shown before anybody asks for it. */
  showsNickname?: boolean;
}

/** Whoever has become an administrator since they began to write. */
const askToBeNamed = () =>
  ask({ title: 'F040_010_toast_switch_anonymous', text: 'comment_named_text', action: 'Word_Send' });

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
    identity: { isAnonymous: isHidden(draft), nickname },
    /** What is written remembers that its writer was unknown when they began. */
    remember: (now: CommentDraft): CommentDraft => {
      const isBegun = now.text !== '' || now.files.length > 0;
      return { ...now, isAnonymous: isHidden(now) || (isBegun && now.isAnonymous) };
    },
    /** Nobody who wants to stay unknown is sent without the nickname: it is asked for again. */
    nicknameFor: async (sent: CommentDraft) => {
      if (isHidden(sent)) return (nickname ?? (await load())).id;
      if (sent.isAnonymous && !(await askToBeNamed())) throw new Declined();
      return undefined;
    },
  };
}
