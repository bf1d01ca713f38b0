import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOrganisation } from '../../../../components/shared/authors/AuthorPicture';
import { nameOfAuthor } from '../../../../components/shared/authors/face';
import { AnswerBanner } from '../../../../components/shared/comments/AnswerBanner';
import { endOf, type Targets } from '../../../../components/shared/comments/useTargets';
import { useWriting } from '../../../../components/shared/comments/useWriting';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import type { ThreadRequests } from '../threadRequests';
import { AnonymousChoice } from './AnonymousChoice';
import { EditedComment } from './EditedComment';
import { NewComment } from './NewComment';
import { useIdentity, type Anonymity } from './useIdentity';

interface Props {
  postId: number;
  requests: ThreadRequests;
  anonymity: Anonymity;
  targets: Targets<ChatResponseDto>;
  isWaiting?: boolean;
  /** The service has something new for the thread. */
  onSent: () => void;
}

/** Where people write into a thread: something new, an answer, or an own comment anew. */
export function WritingChatModal({ postId, requests, anonymity, targets, isWaiting = false, onSent }: Props) {
  const { answered, edited, answer, edit } = targets;
  const { as, isAnonymous, choose, nicknameId } = useIdentity(postId, anonymity, requests);
  const organisation = useOrganisation();
  const begun = useWriting();

  const [lastEdited, setLastEdited] = useState(edited);
  if (edited !== lastEdited) {
    setLastEdited(edited);
    // Who has been unknown here stays so until they say otherwise.
    if (edited?.isAnonymous) choose(true);
  }
  return (
    <>
      {edited && (
        <EditedComment
          key={edited.id}
          comment={edited}
          identity={as(edited.isAnonymous, edited.nickname ?? undefined)}
          edit={requests.edit}
          onEnd={() => edit(endOf(edited))}
          onLost={(text) => begun.replace([begun.text, text].filter(Boolean).join('\n'))}
          onSent={onSent}
        />
      )}
      {/* What was begun waits under the edit. */}
      <View style={edited ? styles.hidden : styles.shown}>
        <NewComment
          writing={begun}
          identity={as(isAnonymous)}
          choice={(isSending) =>
            anonymity !== 'never' && (
              <AnonymousChoice isOn={isAnonymous} isLocked={isSending || anonymity !== 'choice'} onChange={choose} />
            )
          }
          banner={
            answered && (
              <AnswerBanner
                name={nameOfAuthor(answered, organisation)}
                answered={answered}
                onEnd={() => answer(undefined)}
              />
            )
          }
          targets={targets}
          write={requests.write}
          nicknameId={nicknameId}
          isWaiting={isWaiting}
          onSent={onSent}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ shown: { flexShrink: 1 }, hidden: { display: 'none' } });
