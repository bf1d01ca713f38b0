// Runs steps side by side; a step starts when those it names in `after` have passed. Prints the output of what failed.
import { spawn } from 'node:child_process';
import fs from 'node:fs';

export async function run(steps) {
  const t0 = Date.now();
  const took = (t) => `${((Date.now() - t) / 1000).toFixed(1)} s`;
  fs.mkdirSync('.dev/log', { recursive: true });
  const done = {};
  const one = async (name, { cmd, after = [], env }) => {
    if ((await Promise.all(after.map((a) => done[a]))).includes(false)) return false;
    const t = Date.now();
    const log = fs.openSync(`.dev/log/${name}.txt`, 'w');
    const child = spawn(cmd, {
      shell: true,
      stdio: ['ignore', log, log],
      env: { ...process.env, NO_COLOR: '1', PATH: `node_modules/.bin:${process.env.PATH}`, ...env },
    });
    const ok = (await new Promise((r) => child.on('close', r))) === 0;
    const out = fs.readFileSync(`.dev/log/${name}.txt`, 'utf8').trimEnd();
    console.log(`${ok ? 'ok    ' : 'FAILED'} ${name} (${took(t)})${ok ? '' : `\n${out.slice(-6000)}`}`);
    return ok;
  };
  for (const [name, step] of Object.entries(steps)) done[name] = one(name, step);
  const all = await Promise.all(Object.values(done));
  const failed = all.filter((ok) => !ok).length;
  console.log(`${took(t0)}\n${all.length - failed} passed, ${failed} failed`);
  process.exitCode = failed ? 1 : 0;
}
