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
 * Two people edit one record. The second one sends what they have changed themselves, and all else as the first has left it.
 * Where both have written the same text anew, the second one is asked, and keeps their words before them either way. `before` is
 * what they know to have stood there: nobody is asked about words that they have sent themselves.
 */
export async function rebase<Body extends object>(written: Body, before: readonly Body[], latest: Body): Promise<Body> {
  const parts = [...new Set([written, latest].flatMap(Object.keys))].map((name) => {
    const valueIn = (body: Body) => new Map<string, unknown>(Object.entries(body)).get(name);
    const [mine, now, known] = [valueIn(written), valueIn(latest), before.map(valueIn)];
    const opened = known[Math.max(0, known.map(toText).indexOf(toText(now)))];
    return { name, mine, opened, now };
  });
  const isContested = ({ mine, opened, now }: (typeof parts)[number]) =>
    typeof mine === 'string' && new Set([mine, opened, now]).size === 3;
  if (parts.some(isContested) && !(await ask(replaceTheirs))) throw new Declined();
  return Object.fromEntries(parts.map(({ name, mine, opened, now }) => [name, rebaseValue(mine, opened, now)])) as Body;
}

const replaceTheirs = {
  title: 'replace_title',
  text: 'replace_text',
  action: 'replace_action',
  isDanger: true,
} as const;
