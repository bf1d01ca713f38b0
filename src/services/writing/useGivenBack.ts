import { useCallback, useEffect, useRef, useState } from 'react';

import { store } from '../../state';
import { atPlaces, createWriting, type Writing } from './writing';

/** What was refused after its writer had left the form, for each place. */
export const createRefused = <Form>() => atPlaces(() => createWriting<Form | null>({ blank: null }));

/** For a form that may be left while it is on its way: refused then, its words wait for whoever opens it again. */
export function useGivenBack<Form>(refused: Writing<Form | null>) {
  const [before] = useState(() => store.get(refused.written));
  const isGone = useRef(false);
  useEffect(() => {
    refused.drop();
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, [refused]);
  return {
    /** What has come back; null where nothing has. */
    before,
    giveBack: useCallback((form: Form) => isGone.current && refused.write(() => form), [refused]),
    /** Its writer has left the form. */
    isGone: useCallback(() => isGone.current, []),
  };
}
