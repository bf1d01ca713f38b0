export interface Load<T> {
  load: () => Promise<T>;
  /** Gets the answer, unless it is no longer wanted by then. */
  show: (answer: T) => void;
  fail?: (error: unknown) => void;
}

/** Runs one load at a time and forgets the answers that nobody waits for any more. */
export function createLoader<T>(first: Load<T>) {
  let wanted = first;
  let current: symbol | undefined;

  /** Loads now; an answer still under way is dropped. */
  async function reload() {
    const mine = Symbol('load');
    current = mine;
    try {
      const answer = await wanted.load();
      if (current === mine) wanted.show(answer);
    } catch (error) {
      if (current === mine) wanted.fail?.(error);
    } finally {
      if (current === mine) current = undefined;
    }
  }

  return {
    /** What the next load does, and who gets the answer of this one. */
    want: (next: Load<T>) => {
      wanted = next;
    },
    reload,
    /** Loads unless a load is under way. */
    refresh: async () => {
      if (!current) await reload();
    },
    /** For a change by the user that an answer under way can't know yet. */
    drop: () => {
      current = undefined;
    },
  };
}
