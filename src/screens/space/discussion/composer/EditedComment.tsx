import { useEffect, useEffectEvent, useRef } from 'react';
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
  /** The comment has gone before its new text could be sent. */
  onLost: (text: string) => void;
  onSent: () => void;
}

/** Writes one's own comment anew: its text, all else stays. */
export function EditedComment({ comment, identity, edit, onEnd, onLost, onSent }: Props) {
  const before = getDataFromQuill(comment.content).plainTexts;
  const writing = useWriting(before);
  const { isBusy, run } = useOneAtATime();
  useUnsent(writing.text !== before && !isBusy);
  const isEnded = useRef(false);
  const end = () => {
    isEnded.current = true;
    onEnd();
  };
  const rescue = useEffectEvent(() => {
    if (!isEnded.current && writing.text !== before) onLost(writing.text);
  });
  useEffect(() => () => rescue(), []);
  const send = async () => {
    if (!(await orTell(edit(comment.id, toRichText(writing.text))))) return;
    Keyboard.dismiss();
    end();
    onSent();
  };
  return (
    <ComposerFrame
      identity={identity}
      choice={
        <ComposerButton name={t('name_close')} onPress={end}>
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
