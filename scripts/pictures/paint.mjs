// Paints the picture files of the app: `node scripts/pictures/paint.mjs [part of a name]`. Takes Chromium and ImageMagick.
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';

import { chromium } from '@playwright/test';

import { exact, moving, small, wide } from './bitmaps.mjs';

/**
 * Relative to the working directory, as is the font, so the script has to be started from the
 * project's root.
 */
const folder = 'src/assets/images';
/**
 * Embedded in each page as a data URL, so the text needs no server to load its font from.
 */
const font = fs.readFileSync('public/fonts/Pretendard-Bold.woff2', 'base64');
const browser = await chromium.launch({ executablePath: process.env.CHROME ?? '/usr/bin/chromium-headless-shell' });

/**
 * spawnSync reports a failed command through its status instead of throwing; this turns it into an
 * error that stops the run.
 */
function convert(...args) {
  const { status, stderr } = spawnSync('convert', args);
  if (status !== 0) throw new Error(`convert ${args.join(' ')}: ${stderr.toString()}`);
}

async function shoot(svg, file, scale) {
  // Needs whole numbers for width and height, side by side in this order; the first such pair in
  // the markup sets the viewport.
  const [, width, height] = /width="(\d+)" height="(\d+)"/.exec(svg).map(Number);
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  await page.setContent(
    `<style>@font-face{font-family:Pretendard-Bold;src:url(data:font/woff2;base64,${font})}body{margin:0}svg{display:block}</style>${svg}`,
  );
  // Without this wait the text could be shot before its font is ready.
  await page.evaluate(() => document.fonts.ready);
  await page.screenshot({ path: file, omitBackground: true });
  await page.close();
}

/**
 * Only the last part of a name with folders is put in small letters. A .jpg keeps its name and
 * takes no suffix.
 */
async function paint(name, svg, scale = 1, suffix = '') {
  const isPhoto = name.endsWith('.jpg');
  const file = path.join(folder, isPhoto ? name : `${name.replace(/[^/]+$/, fileName)}${suffix}.png`);
  fs.mkdirSync(path.dirname(file), { recursive: true });
  await shoot(svg, '/tmp/painted.png', scale);
  if (isPhoto) return convert('/tmp/painted.png', '-background', 'white', '-flatten', '-quality', '88', file);
  // Flat colours need no more than a palette; one with half-transparent edges is beyond ImageMagick.
  const palette = svg.includes('<rect x="0" y="0"') ? ['+dither', '-colors', '128'] : [];
  convert(
    '/tmp/painted.png',
    ...palette,
    '-strip',
    '-define',
    'png:compression-level=9',
    `${palette.length ? 'PNG8' : 'PNG32'}:${file}`,
  );
}

// Names that begin in capitals have their files in small letters.
const fileName = (name) => (/^(IC_|IMG_|ILLUSTRATIONS_)/.test(name) ? name.toLowerCase() : name);

const only = process.argv[2] ?? '';
/**
 * Compares with the key as written, capitals included, not with the file's name.
 */
const wanted = (pictures) => Object.entries(pictures).filter(([name]) => name.includes(only));

for (const [name, svg] of wanted(small)) {
  await paint(name, svg);
  await paint(name, svg, 3, '@3x');
}
for (const [name, svg] of wanted(exact)) await paint(name, svg);
for (const [name, svg] of wanted(wide)) await paint(name, svg, 3);
// Frames are shot one after another and joined at 8 hundredths of a second each. GIF pixels are
// either clear or opaque, hence the threshold on alpha.
for (const [name, frames] of wanted(moving)) {
  const files = frames.map((_, index) => `/tmp/frame-${index}.png`);
  for (const [index, frame] of frames.entries()) await shoot(frame, files[index], 1);
  convert(
    '-delay',
    '8',
    '-dispose',
    'Background',
    '-loop',
    '0',
    ...files,
    '-background',
    'white',
    '-alpha',
    'background',
    '-channel',
    'A',
    '-threshold',
    '50%',
    '+channel',
    '+dither',
    '-colors',
    '32',
    '-layers',
    'OptimizePlus',
    path.join(folder, `${name}.gif`),
  );
}
// Left open, the browser would go on running.
await browser.close();
