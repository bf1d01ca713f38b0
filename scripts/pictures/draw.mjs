// Draws the vector pictures of the app into src/pictures/svg/: `node scripts/pictures/draw.mjs`.
import fs from 'node:fs';

import { controls } from './controls.mjs';
import { faces } from './faces.mjs';
import { fixed } from './fixed.mjs';
import { drawIcon } from './icons.mjs';
import { marks } from './marks.mjs';
import { previews } from './previews.mjs';
import { scenes } from './scenes.mjs';

const own = { ...controls, ...faces, ...marks, ...previews, ...scenes, ...fixed };
const list = fs.readFileSync('src/pictures/names.ts', 'utf8').split('BitmapName')[0];
const open = [];
fs.mkdirSync('src/pictures/svg', { recursive: true });
for (const [, name] of list.matchAll(/'(\w+)'/g)) {
  const drawing = own[name] ?? drawIcon(name);
  if (!drawing) open.push(name);
  fs.writeFileSync(`src/pictures/svg/${name}.svg`, `${drawing}\n`);
}
if (open.length) console.log(`${open.length} not drawn yet: ${open.join(' ')}`);
