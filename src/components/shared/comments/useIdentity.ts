import { useBackgroundSource } from '../../../services/loading/useSource';
import { ask } from '../../../services/overlays/ask';
import { Declined } from '../../../services/overlays/tell';
import type { AnonymousNickname } from '../../../wire/records/authors';
import { isBlank, type CommentDraft } from './draft';

/** Whether people write under a nickname: that may be settled by the place, or left to them. Administrators never do. */
export type Anonymity = 'never' | 'named' | 'anonymous' | 'choice';

/** For a member who became an administrator while they wrote anonymously: administrators have no nickname. */
const askToBeNamed = () =>
  ask({ title: 'F040_010_toast_switch_anonymous', text: 'comment_named_text', action: 'Word_Send' });

/** Under what name a comment goes out. */
export function useIdentity(anonymity: Anonymity, draft: CommentDraft, load: () => Promise<AnonymousNickname>) {
  const mayHide = anonymity === 'anonymous' || anonymity === 'choice';
  const isHidden = ({ isAnonymous }: CommentDraft) => mayHide && (isAnonymous || anonymity === 'anonymous');
  const { data: nickname } = useBackgroundSource({ of: mayHide ? [] : null, load });
  return {
    identity: { isAnonymous: isHidden(draft), nickname },
    /** What is written remembers that its writer was unknown when they began. */
    remember: (now: CommentDraft): CommentDraft => ({
      ...now,
      isAnonymous: isHidden(now) || (now.isAnonymous && !isBlank(now)),
    }),
    /** Nobody who wants to stay unknown is sent without the nickname: it is asked for again. */
    nicknameFor: async (sent: CommentDraft) => {
      if (isHidden(sent)) return (nickname ?? (await load())).id;
      if (sent.isAnonymous && !(await askToBeNamed())) throw new Declined();
      return undefined;
    },
  };
}
