import { useState } from 'react';

import { useGivenBack } from './writing/useGivenBack';
import type { Writing } from './writing/writing';

/**
 * The fields of a form above a record. What nobody has touched here follows it: somebody else may change it meanwhile. What is
 * refused after its writer has left waits in `refused`.
 */
export function useFields<Fields extends object>(kept: Fields, refused: Writing<Partial<Fields> | null>) {
  const { before, giveBack } = useGivenBack(refused);
  const [written, setWritten] = useState<Partial<Fields>>(before ?? {});
  const fields = { ...kept, ...written };
  return {
    fields,
    isChanged: JSON.stringify(fields) !== JSON.stringify(kept),
    edit: (changed: Partial<Fields>) => setWritten((now) => ({ ...now, ...changed })),
    /** The service has them. What was written since they were sent is still to be saved. */
    settle: () => setWritten((now) => (now === written ? {} : now)),
    /** The service doesn't have them. */
    giveBack: () => giveBack(written),
  };
}
