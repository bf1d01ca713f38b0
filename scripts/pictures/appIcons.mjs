// Paints the icons by which the phones show the app: `node scripts/pictures/appIcons.mjs`. Takes Chromium.
import { chromium } from '@playwright/test';

import { ring, squircle } from './marks.mjs';
import { box, path, picture, red, white } from './svg.mjs';

const mark = (size, reach) => path(ring(size / 2, size / 2, size * reach), white, { 'fill-rule': 'evenodd' });

const icons = {
  icon: picture(1024, 1024, box(0, 0, 1024, 1024, 0, red) + mark(1024, 0.31)),
  // Android cuts this one to a shape of its own, and only the middle two thirds are safe.
  androidIcon: picture(1024, 1024, mark(1024, 0.22)),
  splash: picture(512, 512, path(squircle(512, 0), red) + mark(512, 0.31)),
  // Android takes nothing but the outline.
  notification: picture(96, 96, mark(96, 0.46)),
};

const browser = await chromium.launch({ executablePath: process.env.CHROME ?? '/usr/bin/chromium-headless-shell' });
for (const [name, svg] of Object.entries(icons)) {
  const [, side] = /width="(\d+)"/.exec(svg).map(Number);
  const page = await browser.newPage({ viewport: { width: side, height: side } });
  await page.setContent(`<style>body{margin:0}svg{display:block}</style>${svg}`);
  await page.screenshot({ path: `config/${name}.png`, omitBackground: true });
  await page.close();
}
await browser.close();
