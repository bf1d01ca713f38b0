import { ApiModule } from '../../../../api';
import { NoAnswer, reportMistake } from '../../../../api/failures';
import { useSource } from '../../../../services/loading/useSource';
import { ask } from '../../../../services/overlays/ask';
import { leaveToOthers, orTell, tell } from '../../../../services/overlays/tell';
import type { EntryCodeResponseDto } from '../../../../wire/records/entryCodes';
import type { Permission } from '../../../../wire/spaces';
import { copy } from './share';

/** The code that lets people into a space with this permission. */
export function useEntryCode(spaceId: number, permission: Permission) {
  const load = async (signal?: AbortSignal) => {
    const { data } = await ApiModule.Course.GET_course_code(spaceId, { signal });
    const found = data.filter((code) => code.permission === permission).at(-1);
    if (!found) throw new NoAnswer(`No code for ${permission}`);
    return found;
  };
  const { change, amend, ...entry } = useSource<EntryCodeResponseDto>({ of: [spaceId, permission], load });

  /** Hands on the code at once, and the new one where another administrator has replaced it since it was loaded. */
  async function copyLatest(textOf: (code: string) => string, what: string) {
    const known = entry.data?.code ?? '';
    await copy(textOf(known.toUpperCase()), what);
    const latest = await load().catch(reportMistake);
    if (!latest) return;
    amend(() => latest);
    if (!latest.isActive) tell('entry_code_inactive', 'warning');
    else if (latest.code !== known) await copy(textOf(latest.code.toUpperCase()), what);
  }

  /** A code that is still good must not look as if it were off. */
  async function turn(isActive: boolean) {
    const isDone = await orTell(
      change({
        about: 'active',
        to: isActive,
        show: (code) => ({ ...code, isActive }),
        send: () => ApiModule.Course.PATCH_course_entry_code(spaceId, { permission, isActive }),
      }),
    );
    // Another administrator may have replaced it meanwhile.
    if (isDone && isActive) await entry.reload();
  }

  async function replace() {
    // Another administrator may have done so, and handed on the new one.
    if ((await load()).code !== entry.data?.code) leaveToOthers();
    const { data } = await ApiModule.Course.PATCH_course_entry_code_permission(spaceId, permission);
    if (!data) throw new NoAnswer('No new code');
    // The old one is gone, whatever becomes of the next load.
    amend((code) => ({ ...code, code: data }));
  }

  async function reset() {
    const isWanted = await ask({
      title: 'dialog_title_switch_entry_code',
      text: 'freeCode_alert_refresh',
      action: 'Word_Confirm',
    });
    // It may have been replaced all the same, and then the old one opens nothing any more.
    if (isWanted && !(await orTell(replace()))) await entry.reload();
  }

  return { entry, turn, reset, copyLatest };
}
