import { ask } from '../overlays/ask';
import { Declined } from '../overlays/tell';

const toText = (value: unknown) => JSON.stringify(value);

/** What this person has taken out of a list is gone, and what they have added is there. */
function rebaseList(written: readonly unknown[], opened: readonly unknown[], latest: readonly unknown[]) {
  const [had, has, there] = [opened, written, latest].map((list) => new Set(list.map(toText)));
  return [
    ...latest.filter((one) => has?.has(toText(one)) || !had?.has(toText(one))),
    ...written.filter((one) => !had?.has(toText(one)) && !there?.has(toText(one))),
  ];
}

function rebaseValue(written: unknown, opened: unknown, latest: unknown): unknown {
  if (toText(written) === toText(opened)) return latest;
  if (toText(latest) === toText(opened)) return written;
  const [mine = [], before = [], now = []] = [written, opened, latest];
  const areLists = Array.isArray(mine) && Array.isArray(before) && Array.isArray(now);
  return areLists ? rebaseList(mine, before, now) : written;
}

/**
 * What a form sends: what its person has changed since it was opened, and all else as the record is by now. Somebody else may
 * have changed that meanwhile. Where both have written the same words anew, whoever comes second decides, and keeps theirs
 * before them either way. `before` is what this person knows to have stood there, such as what they have sent themselves.
 */
export async function rebase<Body extends object>(written: Body, before: readonly Body[], latest: Body): Promise<Body> {
  const values = (body: Body) => new Map<string, unknown>(Object.entries(body));
  const [mine, now, known] = [values(written), values(latest), before.map(values)];
  const openedAt = (name: string) =>
    (known.find((one) => toText(one.get(name)) === toText(now.get(name))) ?? known[0])?.get(name);
  const isContested = ([name, text]: [string, unknown]) =>
    typeof text === 'string' && new Set([text, openedAt(name), now.get(name)]).size === 3;
  if ([...mine].some(isContested) && !(await ask(replaceTheirs))) throw new Declined();
  const names = new Set([...mine.keys(), ...now.keys()]);
  return Object.fromEntries(
    [...names].map((name) => [name, rebaseValue(mine.get(name), openedAt(name), now.get(name))]),
  ) as Body;
}

const replaceTheirs = {
  title: 'replace_title',
  text: 'replace_text',
  action: 'replace_action',
  isDanger: true,
} as const;
