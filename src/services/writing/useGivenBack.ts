import { useCallback, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { store } from '../../state';
import { useStateByNow } from './useStateByNow';
import { atPlaces, createWriting, type Writing } from './writing';

/** What was refused after its writers had left the form, for each place; the oldest first. */
export const createRefused = <Form>() =>
  atPlaces(() => createWriting<readonly Form[]>([], (forms) => forms.length === 0));

/**
 * For a form that may be left while it is on its way: refused then, its words wait for whoever opens it again. One that is open
 * by then takes them at once, unless something is written in it.
 */
export function useGivenBack<Form extends object>(refused: Writing<readonly Form[]>, blank: Form) {
  const [start] = useState(blank);
  const [form, setForm, formByNow] = useStateByNow(start);
  const [hasTaken, setTaken] = useState(false);
  const isGone = useRef(false);

  const take = useEffectEvent(() => {
    const [words] = store.get(refused.written);
    if (words === undefined || formByNow() !== start) return;
    setForm(words);
    setTaken(true);
    refused.write(([, ...others]) => others);
  });
  useLayoutEffect(() => {
    isGone.current = false;
    take();
    const stop = store.sub(refused.written, () => take());
    return () => {
      stop();
      isGone.current = true;
    };
  }, [refused]);
  return {
    form,
    setForm,
    formByNow,
    /** For fields that don't follow their text: they begin anew with what has come back. */
    key: hasTaken ? 'given back' : 'new',
    /** The service doesn't have it. */
    giveBack: useCallback(() => {
      if (isGone.current) refused.write((all) => [...all, formByNow()]);
    }, [refused, formByNow]),
    /** Its writer has left the form. */
    isGone: useCallback(() => isGone.current, []),
  };
}
