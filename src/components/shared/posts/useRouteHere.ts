import { StateAtoms, useAtomValue } from '../../../state';
import type { RouteData } from '../../core/LinkedText';

const { InstitutesAtom, SpacesAtom } = StateAtoms;

/** Post numbers in a text mean posts of the open space. */
export function useRouteHere(): RouteData | undefined {
  const spaceId = useAtomValue(SpacesAtom.selectedSpace)?.id;
  const instituteId = useAtomValue(InstitutesAtom.selectedInstituteAtom)?.selectedInstitute.id;
  return spaceId === undefined ? undefined : { spaceId, instituteId };
}
