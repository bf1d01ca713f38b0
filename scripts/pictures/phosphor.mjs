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

/** The same outline, made smaller or larger and moved; a mirrored one counts x from its right end. */
export function placed(outline, scale, x, y, isMirrored = false) {
  const across = isMirrored ? -scale : scale;
  return outline.replace(/([a-z])([^a-z]*)/gi, (_, letter, rest) => {
    const kind = letter.toLowerCase();
    const isAbsolute = letter !== kind;
    const numbers = [...rest.matchAll(/-?(\d+\.?\d*|\.\d+)/g)].map((match) => Number(match[0]));
    const moved = numbers.map((number, index) => {
      const at = index % numbersOf[kind];
      if (kind === 'a' && at < 2) return number * scale;
      if (kind === 'a' && at < 5) return at === 4 && isMirrored ? 1 - number : number;
      const isY = kind === 'v' || (kind === 'a' ? at === 6 : kind !== 'h' && at % 2 === 1);
      return isY ? number * scale + (isAbsolute ? y : 0) : number * across + (isAbsolute ? x : 0);
    });
    return letter + moved.map((number) => Number(number.toFixed(3))).join(' ');
  });
}
