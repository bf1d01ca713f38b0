/**
 * Gives one object for each key, such as "post 12", and makes it when it is first asked for. A key can take over an `existing`
 * one: what was written for a new content stays with that content once it has an id.
 */
export function onePerKey<Held extends object>(create: () => Held) {
  const all = new Map<string, Held>();
  return (key: string, existing?: Held): Held => {
    const held = all.get(key) ?? existing ?? create();
    all.set(key, held);
    return held;
  };
}

/** The same for each atom; what is held for it goes with it. */
export function onePerAtom<Held extends object>(create: () => Held) {
  const all = new WeakMap<object, Held>();
  return (atom: object): Held => {
    const held = all.get(atom) ?? create();
    all.set(atom, held);
    return held;
  };
}
