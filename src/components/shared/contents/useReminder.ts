import { useRef } from 'react';

import { ApiModule } from '../../../api';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { orTell, tell } from '../../../services/overlays/tell';
import { RenoticeType } from '../../../wire/spaces';

const REST = 30_000;

/** Reminds those who have not completed a content, with a rest after each time. */
export function useReminder(contentId: number | undefined, onSent?: () => void) {
  const lastAt = useRef(-Infinity);
  const { isBusy, run } = useOneAtATime();
  const remind = async () => {
    if (contentId === undefined) return;
    if (Date.now() - lastAt.current < REST) return tell('F050_040_toast_warning_renotify', 'warning');
    if (!(await orTell(ApiModule.Content.POST_content_renotice(contentId, { type: RenoticeType.Unread })))) return;
    lastAt.current = Date.now();
    onSent?.();
    tell('F050_040_toast_success_renotify', 'complete');
  };
  return { isBusy, remind: () => run(remind) };
}
