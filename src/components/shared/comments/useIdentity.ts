import { useBackgroundSource } from '../../../services/loading/useSource';
import { ask } from '../../../services/overlays/ask';
import { Declined } from '../../../services/overlays/tell';
import type { AnonymousNickname } from '../../../wire/records/authors';
import { isBlank, type CommentDraft } from './draft';

/** Whether people write under a nickname: "never" for administrators, always or not by the kind of post, or as they choose. */
export type Anonymity = 'never' | 'named' | 'anonymous' | 'choice';

/** For a member who became an administrator while they wrote anonymously: administrators have no nickname. */
const askToBeNamed = () =>
  ask({ title: 'F040_010_toast_switch_anonymous', text: 'comment_named_text', action: 'Word_Send' });

/** Under what name a comment is sent. */
export function useIdentity(anonymity: Anonymity, draft: CommentDraft, load: () => Promise<AnonymousNickname>) {
  const mayHide = anonymity === 'anonymous' || anonymity === 'choice';
  const isHidden = ({ isAnonymous }: CommentDraft) => mayHide && (isAnonymous || anonymity === 'anonymous');
  const { data: nickname } = useBackgroundSource({ of: mayHide ? [] : null, load });
  return {
    identity: { isAnonymous: isHidden(draft), nickname },
    /** What was begun anonymously stays so, even if its writer has become an administrator meanwhile. */
    keepAnonymity: (now: CommentDraft): CommentDraft => ({
      ...now,
      isAnonymous: isHidden(now) || (now.isAnonymous && !isBlank(now)),
    }),
    /** None for a comment under its writer's own name. An anonymous one never goes out that way, unless its writer agrees. */
    nicknameFor: async (sent: CommentDraft) => {
      if (isHidden(sent)) return (nickname ?? (await load())).id;
      if (sent.isAnonymous && !(await askToBeNamed())) throw new Declined();
      return undefined;
    },
  };
}
