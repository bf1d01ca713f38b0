// Draws the vector pictures of the app into src/pictures/svg/: `node scripts/pictures/draw.mjs`.
import fs from 'node:fs';

import { controls } from './controls.mjs';
import { drawIcon } from './icons.mjs';
import { marks } from './marks.mjs';
import { circle, picture } from './svg.mjs';

const own = { ...controls, ...marks };
const list = fs.readFileSync('src/pictures/names.ts', 'utf8').split('BitmapName')[0];
const open = [];
fs.mkdirSync('src/pictures/svg', { recursive: true });
for (const [, name] of list.matchAll(/'(\w+)'/g)) {
  const drawing = own[name] ?? drawIcon(name);
  if (!drawing) open.push(name);
  fs.writeFileSync(`src/pictures/svg/${name}.svg`, `${drawing ?? picture(24, 24, circle(12, 12, 9, '#d7dbe7'))}\n`);
}
if (open.length) console.log(`${open.length} not drawn yet: ${open.join(' ')}`);
