import { StateAtoms, useAtomValue } from '../../../state';
import type { RouteData } from '../../core/LinkedText';

/** Post numbers in a text mean posts of the open space. */
export function useRouteHere(): RouteData | undefined {
  const spaceId = useAtomValue(StateAtoms.SpacesAtom.selectedSpace)?.id;
  const instituteId = useAtomValue(StateAtoms.InstitutesAtom.selectedInstituteAtom)?.selectedInstitute.id;
  return spaceId === undefined ? undefined : { spaceId, instituteId };
}
