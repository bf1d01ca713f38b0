import { useState } from 'react';

/** The fields of a form above a record. What nobody has touched here follows it: somebody else may change it meanwhile. */
export function useFields<Fields extends object>(kept: Fields) {
  const [written, setWritten] = useState<Partial<Fields>>({});
  const fields = { ...kept, ...written };
  return {
    fields,
    isChanged: JSON.stringify(fields) !== JSON.stringify(kept),
    change: (changed: Partial<Fields>) => setWritten((before) => ({ ...before, ...changed })),
    /** The service has them. What was written since they were sent is still to be saved. */
    settle: () => setWritten((now) => (now === written ? {} : now)),
  };
}
