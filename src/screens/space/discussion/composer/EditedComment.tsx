import { Keyboard } from 'react-native';

import { Icon } from '../../../../components/QuorvelDesign';
import { ComposerButton } from '../../../../components/shared/comments/ComposerButton';
import { useWriting } from '../../../../components/shared/comments/useWriting';
import { t } from '../../../../i18n';
import { useOneAtATime } from '../../../../services/loading/useOneAtATime';
import { orTell } from '../../../../services/overlays/tell';
import { getDataFromQuill } from '../../../../services/text/richText';
import { toRichText } from '../../../../services/text/toRichText';
import { useUnsent } from '../../../../services/unsent';
import type { ChatResponseDto } from '../../../../wire/records/chats';
import type { ThreadRequests } from '../threadRequests';
import { CommentField } from './CommentField';
import { ComposerFrame, type Identity } from './ComposerFrame';

interface Props {
  comment: ChatResponseDto;
  /** The one under which it was written. */
  identity: Identity;
  edit: ThreadRequests['edit'];
  onEnd: () => void;
  onSent: () => void;
}

/** Writes one's own comment anew: its text, all else stays. */
export function EditedComment({ comment, identity, edit, onEnd, onSent }: Props) {
  const before = getDataFromQuill(comment.content).plainTexts;
  const writing = useWriting(before);
  const { isBusy, run } = useOneAtATime();
  useUnsent(writing.text !== before && !isBusy);
  const send = async () => {
    if (!(await orTell(edit(comment.id, toRichText(writing.text))))) return;
    Keyboard.dismiss();
    onEnd();
    onSent();
  };
  return (
    <ComposerFrame
      identity={identity}
      choice={
        <ComposerButton name={t('name_close')} onPress={onEnd}>
          <Icon name="xMark" />
        </ComposerButton>
      }
      canSend={writing.text.trim() !== ''}
      isSending={isBusy}
      onSend={() => void run(send)}
    >
      <CommentField writing={writing} autoFocus />
    </ComposerFrame>
  );
}
