import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { menuRow, showMenu } from '../../../../components/QuorvelDesign';
import { onBackButton } from '../../../../platform/backButton';
import { ask, type Question } from '../../../../services/overlays/ask';
import { useUnsent } from '../../../../services/writing/unsent';
import type { TagInput } from '../tags/useTagInput';
import type { Composer } from './useComposer';

const giveUpEdit: Question = {
  title: 'dialog_text_title_rewrite_out',
  text: 'dialog_content_rewrite_out',
  action: 'dialog_buttons_2_rewrite_out',
  cancel: 'dialog_buttons_1_rewrite_out',
  isCautious: true,
};
/** For a link that leads away: `useComposer` keeps the draft then. */
const leaveDraft: Question = {
  title: 'actionSheet_text_title_write_out',
  action: 'actionSheet_text_data_2_save',
  cancel: 'actionSheet_text_data_1_continue',
};

/** Asks what to do with the post when somebody leaves the composer: by its own buttons, the back button or a link. */
export function useLeaving({ edited, isUnsent, close, saveDraft, dropDraft }: Composer, tagInput: TagInput) {
  const leave = async () => {
    if (tagInput.isOpen) return tagInput.close();
    if (!isUnsent) return close();
    if (edited) return (await ask(giveUpEdit)) && close();
    showMenu(
      [
        menuRow('actionSheet_text_data_1_continue', 'pencil'),
        menuRow('actionSheet_text_data_2_save', 'folder', saveDraft),
        menuRow('actionSheet_data_2_delete', 'trashBin', () => {
          dropDraft();
          close();
        }),
      ],
      'actionSheet_text_title_write_out',
    );
    return undefined;
  };

  useUnsent(isUnsent, edited ? giveUpEdit : leaveDraft);
  const back = useEffectEvent(() => {
    void leave();
    return true;
  });
  const isFocused = useIsFocused();
  useEffect(() => (isFocused ? onBackButton(() => back()) : undefined), [isFocused]);
  return () => void leave();
}
