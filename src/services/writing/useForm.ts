import { pickedByNow } from '../files/onePicker';
import { useOneAtATime } from '../loading/useOneAtATime';
import { useUnsent } from './unsent';
import { useGivenBack } from './useGivenBack';
import type { Writing } from './writing';

/**
 * A form above a record. What nobody has touched here follows it: somebody else may change it meanwhile. It may be left while it
 * is on its way, and never by accident before; what is refused then waits in `refused`.
 */
export function useForm<Fields extends object>(kept: Fields, refused: Writing<readonly Partial<Fields>[]>) {
  const { form: written, setForm: setWritten, formByNow, giveBack } = useGivenBack<Partial<Fields>>(refused, {});
  const fields = { ...kept, ...written };
  const { isBusy, run } = useOneAtATime();
  const close = useUnsent(!isBusy && JSON.stringify(fields) !== JSON.stringify(kept));

  const edit = (changed: Partial<Fields>) => setWritten((now) => ({ ...now, ...changed }));
  /** What has been written since it was sent is still to be saved. */
  const settle = (sent: Partial<Fields>) =>
    setWritten((now) => {
      const rest = { ...now };
      for (const name in sent) if (now[name] === sent[name]) delete rest[name];
      return rest;
    });
  /** `send` tells whether the service has it; then `onSaved` follows. */
  const save = (send: (fields: Fields) => Promise<boolean>, onSaved?: () => void) =>
    void run(async () => {
      await pickedByNow();
      const sent = formByNow();
      if (!(await send({ ...kept, ...sent }))) return giveBack();
      settle(sent);
      return onSaved?.();
    });
  return { fields, edit, save, isBusy, close };
}
