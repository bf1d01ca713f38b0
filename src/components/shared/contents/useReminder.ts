import { ApiModule } from '../../../api';
import { useOneAtATime } from '../../../services/loading/useOneAtATime';
import { orTell, tell } from '../../../services/overlays/tell';
import { RenoticeType } from '../../../wire/spaces';

const REST = 30_000;

/** When people were last reminded of a content, however often its screen was left since. */
const remindedAt = new Map<number, number>();

interface Ends {
  /** Closes what would hide the word about it. */
  close?: () => void;
  onSent?: () => void;
}

/** Reminds those who have not completed a content, with a rest after each time. */
export function useReminder(contentId: number | undefined, { close, onSent }: Ends = {}) {
  const { isBusy, run } = useOneAtATime();
  const remind = async () => {
    if (contentId === undefined) return;
    if (Date.now() - (remindedAt.get(contentId) ?? -Infinity) < REST) {
      close?.();
      return tell('F050_040_toast_warning_renotify', 'warning');
    }
    if (!(await orTell(ApiModule.Content.POST_content_renotice(contentId, { type: RenoticeType.Unread })))) return;
    remindedAt.set(contentId, Date.now());
    close?.();
    tell('F050_040_toast_success_renotify', 'complete');
    onSent?.();
  };
  return { isBusy, remind: () => run(remind) };
}
