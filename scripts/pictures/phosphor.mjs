// The outlines of the icon library, which the app's icons and many of its pictures are made of.
import fs from 'node:fs';
import path from 'node:path';

const assets = path.resolve(import.meta.dirname, '../../node_modules/@phosphor-icons/core/assets');

/** The path of an icon in a box of 256 by 256; weight: regular, bold or fill. */
export function glyph(name, weight = 'regular') {
  const file = path.join(assets, weight, `${name}${weight === 'regular' ? '' : `-${weight}`}.svg`);
  const paths = [...fs.readFileSync(file, 'utf8').matchAll(/<path d="([^"]+)"/g)].map((match) => match[1]);
  if (paths.length === 0) throw new Error(`${file} holds no path`);
  return paths.join('');
}

const numbersOf = { m: 2, l: 2, h: 1, v: 1, c: 6, s: 4, q: 4, t: 2, a: 7, z: 0 };

/** The same outline, made smaller or larger and moved. */
export function placed(outline, scale, x, y) {
  return outline.replace(/([a-z])([^a-z]*)/gi, (_, letter, rest) => {
    const kind = letter.toLowerCase();
    const absolute = letter !== kind;
    const numbers = [...rest.matchAll(/-?(\d+\.?\d*|\.\d+)/g)].map((match) => Number(match[0]));
    const moved = numbers.map((number, index) => {
      const at = index % numbersOf[kind];
      if (kind === 'a' && at >= 2 && at <= 4) return number;
      const isY = kind === 'v' || (kind === 'a' ? at === 6 : kind !== 'h' && at % 2 === 1);
      const shift = absolute && !(kind === 'a' && at < 2) ? (isY ? y : x) : 0;
      return Number((number * scale + shift).toFixed(2));
    });
    return letter + moved.join(' ');
  });
}
