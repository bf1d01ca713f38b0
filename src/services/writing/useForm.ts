import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useAtomValue } from '../../state';
import type { Question } from '../overlays/ask';
import { createForm, isSame, type Form, type Save } from './form';
import { useUnsent } from './unsent';

export { createForms, createNewForms } from './form';

/** A form of `createForms` or `createNewForms`. Without one the edits go with their screen. */
type Kept<Fields extends object> = Form<Fields> | (() => Form<Fields>);

/** `start` is the record, or what a new one begins with. Fields that this person has not edited follow it when it changes. */
export function useFields<Fields extends object>(start: Fields, kept?: Kept<Fields>) {
  const [own] = useState(() => (kept instanceof Function ? kept() : createForm<Fields>()));
  const form = kept instanceof Function ? own : (kept ?? own);
  const record = useAtomValue(form.saved) ?? start;
  const edits = useAtomValue(form.written);
  const sent = useAtomValue(form.sending);
  const isBusy = sent !== null;
  const fields = { ...record, ...edits.now };
  const navigation = useNavigation();
  const { key } = useRoute();

  useEffect(() => form.show(key), [form, key]);

  const isSlidingOut = () => navigation.getState()?.routes.every((route) => route.key !== key) ?? false;
  return {
    fields,
    isBusy,
    /** Something is neither saved nor being sent. */
    isUnsent: !isSame(fields, { ...record, ...sent?.now }),
    edit: (change: Partial<Fields> | ((now: Fields) => Partial<Fields>)) => form.edit(record, change),
    /** `onDone` runs once the form is saved, if it is still open and nothing has been edited since. */
    save: (work: Save<Fields>, onDone?: () => void) => void form.save(start, work, isSlidingOut, onDone),
  };
}

/** The same for a form with a screen of its own, which asks before unsent words are left. `close` closes it without asking. */
export function useForm<Fields extends object>(start: Fields, kept?: Kept<Fields>, question?: Question) {
  const form = useFields(start, kept);
  return { ...form, close: useUnsent(form.isUnsent, question) };
}
