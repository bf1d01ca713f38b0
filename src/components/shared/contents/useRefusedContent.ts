import { isOutage, isRefusal } from '../../../api/failures';
import type { TextKey } from '../../../i18n';
import { useWithdraw } from '../../../services/writing/useWithdraw';
import { ContentExceptionCode } from '../../../wire/exceptionCodes';

/**
 * Closes the screen over a content that can't be shown, with a word; `gone` is that for a deleted one. An outage says
 * nothing of the content: the screen stays open for another try.
 */
export function useRefusedContent(gone: TextKey) {
  const withdraw = useWithdraw();
  const close = (word: TextKey) => void withdraw(word, 'warning');
  const onFailure = (error: unknown) => {
    if (isOutage(error)) return;
    const isEarly = isRefusal(error, ContentExceptionCode.NotReserved);
    close(isEarly ? 'toast_message_warning_not_started_content' : gone);
  };
  return { close, onFailure };
}
