import { readFileSync } from 'node:fs';
import { join } from 'node:path';

const palettes = [
  ['#bfe3ff', '#fff3c4', '#7cc6a4', '#4a9d7c'],
  ['#ffd9c7', '#fff0d6', '#e08f72', '#b5616a'],
  ['#d9d4ff', '#ffe7f3', '#8f86d8', '#5b58a8'],
  ['#c9f0ea', '#fdfbd4', '#62b9b0', '#33808c'],
  ['#ffe3a8', '#ffffff', '#f0b357', '#c9803a'],
] as const;

const ofText = (text: string) =>
  Array.from(text).reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 100_003, 7);

/**
 * Pictures, papers and the one film of the demo data, always the same for the same path, and the faces for those who
 * have chosen none. Any other path holds nothing.
 */
export function drawPlaceholder(path: string, size = '600x600') {
  const [, kind, name = ''] =
    /^demo\/(people|pictures|logos|papers|videos)\/(.+)$/.exec(path) ?? /^common\/(profile)\/(.+)$/.exec(path) ?? [];
  if (!kind) return undefined;
  if (kind === 'videos') return { type: 'video/webm', bytes: readFileSync(join(__dirname, 'demo/lesson.webm')) };
  if (kind === 'papers') return { type: 'application/pdf', bytes: Buffer.from(onePage(name)) };
  const [width = 600, height = 600] = size.split('x').map(Number);
  const draw = { people: face, profile: face, pictures: landscape, logos: letter }[kind] ?? landscape;
  return { type: 'image/svg+xml', bytes: Buffer.from(draw(width, height, name)) };
}

/** An uploaded picture, cut to a size. */
export function inSize({ type, bytes }: { type: string; bytes: Buffer }, size: string) {
  const [width = 600, height = 600] = size.split('x').map(Number);
  const picture = `<image href="data:${type};base64,${bytes.toString('base64')}" width="100%" height="100%" preserveAspectRatio="xMidYMid slice"/>`;
  const text = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${picture}</svg>`;
  return { type: 'image/svg+xml', bytes: Buffer.from(text) };
}

const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 100 100" preserveAspectRatio="xMidYMid slice">${body}</svg>`;

function landscape(width: number, height: number, name: string): string {
  const seed = ofText(name);
  const [sky, sun, near, far] = palettes[seed % palettes.length] ?? palettes[0];
  const rise = 40 + (seed % 20);
  return svg(
    width,
    height,
    `<rect width="100" height="100" fill="${sky}"/><circle cx="${20 + (seed % 60)}" cy="28" r="10" fill="${sun}"/>
    <path d="M0 70 Q25 ${rise} 50 66 T100 58 V100 H0Z" fill="${far}"/><path d="M0 84 Q30 ${rise + 24} 62 82 T100 78 V100 H0Z" fill="${near}"/>`,
  );
}

function face(width: number, height: number, name: string): string {
  const seed = ofText(name);
  const [ground, , shirt, hair] = palettes[seed % palettes.length] ?? palettes[0];
  const skin = ['#f6d3b8', '#e8b48f', '#c98d66', '#8d5b3f'][(seed >> 3) % 4];
  return svg(
    width,
    height,
    `<rect width="100" height="100" fill="${ground}"/><ellipse cx="50" cy="104" rx="36" ry="30" fill="${shirt}"/>
    <circle cx="50" cy="42" r="25" fill="${hair}"/><circle cx="50" cy="48" r="21" fill="${skin}"/>
    <circle cx="42" cy="47" r="2.4"/><circle cx="58" cy="47" r="2.4"/>
    <path d="M42 56 Q50 ${60 + (seed % 5)} 58 56" fill="none" stroke="#000" stroke-width="2" stroke-linecap="round"/>`,
  );
}

function letter(width: number, height: number, name: string): string {
  const [, , near, far] = palettes[ofText(name) % palettes.length] ?? palettes[0];
  return svg(
    width,
    height,
    `<rect width="100" height="100" fill="${near}"/><path d="M0 100 L100 0 V100Z" fill="${far}" opacity=".5"/>
    <text x="50" y="69" font-family="sans-serif" font-size="54" font-weight="700" fill="#fff" text-anchor="middle">${name.charAt(0).toUpperCase()}</text>`,
  );
}

/** The smallest paper that a PDF viewer opens. */
function onePage(name: string): string {
  const text = `BT /F1 24 Tf 72 720 Td (${name.replace(/[^\w .-]/g, '')}) Tj ET`;
  return `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 595 842]/Contents 4 0 R/Resources<</Font<</F1<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>>>>>>>endobj
4 0 obj<</Length ${text.length}>>stream
${text}
endstream endobj
trailer<</Root 1 0 R>>`;
}
