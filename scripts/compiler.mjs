// Names the components and hooks that React Compiler can't compile. Builds leave them as they are without a word, and
// then everything that they draw is drawn anew each time.
import { createHash } from 'node:crypto';
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';

const notes = '.dev/compiler.json';
// The one that builds use.
const require = createRequire(import.meta.resolve('babel-preset-expo'));
const { version } = require('babel-plugin-react-compiler/package.json');

function check(file, code) {
  const { transformSync } = require('@babel/core');
  const faults = new Set();
  const logEvent = (_, { kind, fnLoc, detail }) => {
    if (kind === 'CompileError') faults.add(`${file}:${fnLoc?.start.line}: ${detail.reason ?? detail.options.reason}`);
  };
  const compiler = [
    require('babel-plugin-react-compiler'),
    { target: '19', panicThreshold: 'none', logger: { logEvent } },
  ];
  const syntax = ['typescript', ...(file.endsWith('x') ? ['jsx'] : [])];
  transformSync(code, {
    filename: file,
    configFile: false,
    babelrc: false,
    code: false,
    parserOpts: { plugins: syntax },
    plugins: [compiler],
  });
  return [...faults];
}

const known = fs.existsSync(notes) ? JSON.parse(fs.readFileSync(notes, 'utf8')) : {};
const found = {};
for (const name of fs.readdirSync('src', { recursive: true })) {
  if (!/\.tsx?$/.test(name) || name.startsWith('wire')) continue;
  const file = path.join('src', name);
  const code = fs.readFileSync(file, 'utf8');
  const key = createHash('sha1').update(`${version} ${file} ${code}`).digest('base64');
  found[key] = known[key] ?? check(file, code);
}
fs.mkdirSync(path.dirname(notes), { recursive: true });
fs.writeFileSync(notes, JSON.stringify(found));

const faults = Object.values(found).flat();
if (faults.length > 0) console.error(`React Compiler can't compile:\n${faults.join('\n')}`);
process.exitCode = faults.length > 0 ? 1 : 0;
