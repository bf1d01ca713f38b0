import { orDone } from '../../../../api/failures';
import { useSource } from '../../../../services/loading/useSource';
import { orTell } from '../../../../services/overlays/tell';
import { findSpace } from '../../../../services/spaces/findSpace';
import { StateAtoms, useAtomValue } from '../../../../state';
import { CourseDeactivateError } from '../../../../wire/errorCodes';
import type { SpaceSummaryDto } from '../../../../wire/records/spaces';

const { SpacesAtom } = StateAtoms;

export type Setting = 'isActive' | 'isCourseworkActive' | 'isCocreateActive';

/** Another administrator may be teaching, or have forgotten to end a session. */
const excuses = { [CourseDeactivateError.code]: 'F010_060_toast_inactive_exist_session' } as const;

/** The open space as it is by now: another administrator may have changed it, or what the user may do here. */
export function useOpenSpace() {
  const open = useAtomValue(SpacesAtom.selectedSpace);
  const id = open?.id ?? 0;
  const { data: space, change } = useSource<SpaceSummaryDto>({
    of: open && [id],
    load: async () => (await findSpace(id)) ?? open!,
    into: SpacesAtom.selectedSpace,
  });
  /** Shows at once; when the service refuses it, that is said and what was there is back. */
  const turn = (setting: Setting, isOn: boolean) =>
    orTell(
      change({
        about: setting,
        to: isOn,
        // By its end another one may be open.
        show: (before) => (before.id === id ? { ...before, [setting]: isOn } : before),
        send: () =>
          orDone(
            SpacesAtom.patchSpaceInfo(id, { [setting]: isOn }),
            async () => (await findSpace(id))?.[setting] === isOn,
          ),
      }),
      excuses,
      'warning',
    );
  return { space, turn };
}
