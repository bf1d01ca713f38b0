// The apps that the benchmarks compare: ours, and small ones that are written here.
import fs from 'node:fs';
import path from 'node:path';

import { ended, leave, start } from '../children.mjs';
import { alone } from '../expo.mjs';

const folderOf = (name) => (name === 'app' ? '.' : `.dev/${name}`);
export const output = 'dist-bench';

export function run(args, { cwd, env, stdio = 'ignore' } = {}) {
  return start(process.execPath, args, { cwd, stdio, env: { ...process.env, ...env } });
}

export function writeApp(name, index) {
  const files = {
    'package.json': '{ "name": "empty", "main": "index.js" }',
    'app.json': '{ "expo": { "name": "Empty", "slug": "empty", "experiments": { "reactCompiler": true } } }',
    'metro.config.js': `
      const config = require('../../metro.config');
      const server = { ...config.server, unstable_serverRoot: __dirname };
      module.exports = { ...config, projectRoot: __dirname, watchFolders: [require('path').resolve('../..')], server };`,
    'index.js': index,
  };
  fs.mkdirSync(folderOf(name), { recursive: true });
  for (const [file, text] of Object.entries(files)) fs.writeFileSync(path.join(folderOf(name), file), text);
}

export async function build(name, ...platforms) {
  const cli = path.resolve('node_modules/expo/bin/cli');
  const flags = platforms.flatMap((one) => (one.startsWith('-') ? one : ['-p', one]));
  const args = [cli, 'export', '--output-dir', output, ...flags];
  const env = { DEMO: '1', ...alone };
  const child = run(args, { cwd: folderOf(name), env, stdio: ['ignore', 'ignore', 'inherit'] });
  if ((await ended(child)) !== 0) await leave(1);
}

export const serve = (name, port) =>
  run(['scripts/static.mjs', `${folderOf(name)}/${output}`], { env: { PORT: port }, stdio: 'inherit' });

export const builtFile = (name, file) => path.join(folderOf(name), output, file);

export function bundleSize(name, platform) {
  const folder = builtFile(name, `_expo/static/js/${platform}`);
  return fs.readdirSync(folder).reduce((sum, file) => sum + fs.statSync(path.join(folder, file)).size, 0);
}

export function clear(names) {
  for (const name of names) fs.rmSync(name === 'app' ? output : folderOf(name), { recursive: true, force: true });
}
