import { ask } from '../overlays/ask';
import { Declined } from '../overlays/tell';

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

/** What this person has taken out is gone, and what they have added is there. */
function mergeLists(base: readonly unknown[], mine: readonly unknown[], theirs: readonly unknown[]) {
  const isIn = (list: readonly unknown[], one: unknown) => list.some((other) => isSame(one, other));
  return [
    ...theirs.filter((one) => isIn(mine, one) || !isIn(base, one)),
    ...mine.filter((one) => !isIn(base, one) && !isIn(theirs, one)),
  ];
}

function merge(base: unknown, mine: unknown, theirs: unknown) {
  if (isSame(mine, base)) return theirs;
  if (isSame(theirs, base)) return mine;
  const [before = [], written = [], latest = []] = [base, mine, theirs];
  const areLists = Array.isArray(before) && Array.isArray(written) && Array.isArray(latest);
  return areLists ? mergeLists(before, written, latest) : mine;
}

/**
 * A three-way merge, for two people who edit one record. The second one sends what they have changed, and all else as the first
 * has left it; where both have changed the same text, they are asked whether theirs may replace it. `before` is all that they
 * know to have been there, also their own words after a lost answer: nobody is asked about those.
 */
export async function rebase<Body extends object>(written: Body, before: readonly Body[], latest: Body): Promise<Body> {
  const fields = [...new Set([written, latest].flatMap(Object.keys))].map((name) => {
    const valueIn = (body: Body) => new Map<string, unknown>(Object.entries(body)).get(name);
    const [mine, theirs, known] = [valueIn(written), valueIn(latest), before.map(valueIn)];
    const base = known.some((one) => isSame(one, theirs)) ? theirs : known[0];
    return { name, base, mine, theirs };
  });
  const isConflict = ({ base, mine, theirs }: (typeof fields)[number]) =>
    typeof mine === 'string' && new Set([base, mine, theirs]).size === 3;
  if (fields.some(isConflict) && !(await ask(replaceTheirs))) throw new Declined();
  return Object.fromEntries(fields.map(({ name, base, mine, theirs }) => [name, merge(base, mine, theirs)])) as Body;
}

const replaceTheirs = {
  title: 'replace_title',
  text: 'replace_text',
  action: 'replace_action',
  isDanger: true,
} as const;
