// Runs steps side by side; a step starts when those that it names in `after` have ended, and only if they have passed.
// Prints the output of what failed, and how to run just that.
import fs from 'node:fs';

import { end, ended, start } from './children.mjs';
import { clearLine, waitFor } from './progress.mjs';

const logs = '.dev/log';
const read = (name) => fs.readFileSync(`${logs}/${name}.txt`, 'utf8');

/** The lines in which Playwright says which of how many tests begins. */
const counts = /^.*\[(\d+\/\d+)\].*\n/gm;
/** Those that passed only the second time: faults to be found. */
const flaky = /^ +\d+ flaky\n(?: {4}.*\n)+/m;
const progress = (name) => [name, [...read(name).matchAll(counts)].at(-1)?.[1]].filter(Boolean).join(' ');

export async function run(steps) {
  fs.mkdirSync(logs, { recursive: true });
  const running = new Set();
  const results = {};
  const runOne = async (name, { after = [], ...step }) => {
    if ((await Promise.all(after.map((other) => results[other]))).includes(false)) {
      console.log(`FAILED ${name}: not run`);
      return false;
    }
    running.add(name);
    const begin = Date.now();
    const fault = await runCommand(name, step);
    running.delete(name);
    clearLine();
    console.log(`${fault ? 'FAILED' : 'ok    '} ${name} (${Math.round((Date.now() - begin) / 1000)} s)`);
    if (fault) console.log(`${read(name).replaceAll(counts, '').trim().slice(-8000)}\n${fault}`);
    else process.stdout.write(flaky.exec(read(name))?.[0] ?? '');
    return !fault;
  };
  for (const [name, step] of Object.entries(steps)) results[name] = runOne(name, step);
  const passed = await waitFor(() => [...running].map(progress).join(', '), Promise.all(Object.values(results)));
  const failed = Object.keys(steps).filter((_, place) => !passed[place]);
  console.log(`${passed.length - failed.length} passed, ${failed.length} failed`);
  for (const name of failed) console.log(`Only ${name}: npx -c '${steps[name].again ?? steps[name].command}'`);
  process.exitCode = failed.length ? 1 : 0;
}

/** What was wrong with it, if anything. */
async function runCommand(name, { command, minutes = 5 }) {
  const log = fs.openSync(`${logs}/${name}.txt`, 'w');
  const env = { ...process.env, PATH: `node_modules/.bin:${process.env.PATH}`, NO_COLOR: '1' };
  const child = start('sh', ['-c', command], { stdio: ['ignore', log, log], env });
  let isLate = false;
  const limit = setTimeout(() => {
    isLate = true;
    end(child, 'SIGKILL');
  }, minutes * 60_000);
  const status = await ended(child);
  clearTimeout(limit);
  fs.closeSync(log);
  if (isLate) return `${name} was ended after ${minutes} minutes`;
  return status === 0 ? undefined : `${name} ended with ${status}`;
}
