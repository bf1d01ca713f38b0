// Runs steps side by side; a step starts when those that it names in `after` have ended, and only if they have passed.
// Prints the output of what failed.
import fs from 'node:fs';

import { end, ended, start } from './children.mjs';
import { clearLine, waitFor } from './progress.mjs';

const logs = '.dev/log';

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
    if (fault) console.log(`${fs.readFileSync(`${logs}/${name}.txt`, 'utf8').trim().slice(-8000)}\n${fault}`);
    return !fault;
  };
  for (const [name, step] of Object.entries(steps)) results[name] = runOne(name, step);
  const passed = await waitFor(() => [...running].join(', '), Promise.all(Object.values(results)));
  const failed = passed.filter((ok) => !ok).length;
  console.log(`${passed.length - failed} passed, ${failed} failed`);
  process.exitCode = failed ? 1 : 0;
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
