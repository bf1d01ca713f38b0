/** Adds what was not chosen yet, and takes out what was. */
export const toggle = <Item>(chosen: readonly Item[], item: Item): Item[] =>
  chosen.includes(item) ? chosen.filter((other) => other !== item) : [...chosen, item];
