import { spawnSync } from 'node:child_process';

import { expect, test } from '../../fixtures';
import { type Fault, faultsOf } from './kinds';
import { type Road, Walk } from './Walk';

const { TRIALS, ROADS } = process.env;
const { REQUESTS = '', SIDE_BY_SIDE = '2', SHOW = '' } = process.env;

/** Whether `main` has no such road yet; where there is no `main`, nobody can tell. */
const isNew = (name: string) =>
  spawnSync('git', ['grep', '-qF', `'${name}'`, 'main', '--', 'e2e/trials/faults']).status === 1;

/** Among all other tests only the road that everybody takes, and those to new screens. */
const isWalked = (name: string) =>
  TRIALS || ROADS !== undefined ? new RegExp(ROADS ?? '').test(name) : name === 'start signed in' || isNew(name);

async function sideBySide<T>(items: T[], work: (item: T) => Promise<void>) {
  const rest = [...items];
  const one = async () => {
    for (let item = rest.shift(); item !== undefined; item = rest.shift()) await work(item);
  };
  await Promise.all(Array.from({ length: Number(SIDE_BY_SIDE) }, one));
}

function describe(road: string, { asked, kind, field = '' }: Fault, walk: Walk) {
  const { errors, left, way, missing, stoppedAt, told } = walk;
  const more = { missing, 'on the screen': stoppedAt ? [stoppedAt] : [], told };
  const seen = Object.entries(more).flatMap(([what, lines]) =>
    lines.length > 0 ? `${what}: ${lines.join(' | ')}` : [],
  );
  const story = [...errors, left, way, ...seen].filter(Boolean).join('; ');
  return `${walk.outcome}: ${road}, step ${asked[0]!.step}, ${asked[0]!.request}, ${kind} ${field}: ${story}`;
}

/** Has a road walked once in a good world, then once more for every request and every kind of fault. */
export function road(name: string, way: Road) {
  if (!isWalked(name)) return;
  test(name, async ({ browser }) => {
    test.setTimeout(3_600_000);
    const begin = Date.now();
    const good = await Walk.along(way, browser);
    expect(good.errors, 'in a good world').toEqual([]);
    const faults = good.asked.filter(({ request }) => new RegExp(REQUESTS).test(request)).flatMap(faultsOf);

    const results: { fault: Fault; walk: Walk }[] = [];
    const meet = async (fault: Fault) => {
      const walk = await Walk.along(way, browser, fault, good);
      // A busy machine disturbs too; a defect shows twice.
      return walk.outcome === 'defect' ? Walk.along(way, browser, fault, good) : walk;
    };
    const note = (fault: Fault, walk: Walk) => {
      results.push({ fault, walk });
      if (SHOW === 'all' || !['unharmed', 'told', 'not met'].includes(walk.outcome))
        console.log(describe(name, fault, walk));
    };
    const meetAlone = async (fault: Fault) => note(fault, await meet(fault));

    // What the road does without when it is broken is disturbed together afterwards, and alone only if that does harm.
    const [first, rest] = [
      faults.filter(({ kind }) => kind === 'broken'),
      faults.filter(({ kind }) => kind !== 'broken'),
    ];
    await sideBySide(first, meetAlone);
    const spare = results.filter(({ walk }) => walk.outcome === 'unharmed').map(({ fault }) => fault.asked[0]);
    const isSpare = ({ asked, field }: Fault) => !field && spare.includes(asked[0]);
    const groups = new Map<string, Fault[]>();
    for (const fault of rest) {
      const together = isSpare(fault) ? `${fault.kind} in step ${fault.asked[0]!.step}` : JSON.stringify(fault);
      groups.set(together, [...(groups.get(together) ?? []), fault]);
    }
    await sideBySide([...groups.values()], async (group) => {
      const walk = await meet({ ...group[0]!, asked: group.flatMap(({ asked }) => asked) });
      if (group.length === 1 || walk.outcome === 'unharmed') for (const fault of group) note(fault, walk);
      else for (const fault of group) await meetAlone(fault);
    });

    const count = (outcome: string) => results.filter(({ walk }) => walk.outcome === outcome).length;
    const outcomes = ['unharmed', 'told', 'silent', 'poorer', 'moved', 'not met', 'defect'];
    const figures = outcomes.filter(count).map((one) => `${count(one)} ${one}`);
    const seconds = Math.round((Date.now() - begin) / 1000);
    const head = `# ${name}: ${good.asked.length} requests, ${faults.length} faults, ${seconds} s: ${figures.join(', ')}`;
    console.log(`\n${head}`);
    const defects = results.filter(({ walk }) => walk.outcome === 'defect');
    expect(defects.map(({ fault, walk }) => describe(name, fault, walk))).toEqual([]);
  });
}
