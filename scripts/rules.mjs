// Our own lint rules.
import fs from 'node:fs';
import path from 'node:path';

const order = [
  'wire',
  'platform',
  'i18n',
  'api',
  'state',
  'services',
  'pictures',
  'components',
  'screens',
  'navigation',
  'gallery',
];
const room = (file) => /[\\/]src[\\/]([^\\/]+)[\\/]/.exec(file)?.[1];

/** A rule about the files that a file takes something from: `judge` says what is wrong with one of them, if anything. */
const aboutImports = (judge) => ({
  create: (context) => {
    const check = (node) => {
      const to = node.source?.value;
      if (typeof to !== 'string' || !to.startsWith('.')) return;
      const message = judge(context.filename, path.resolve(path.dirname(context.filename), to));
      if (message) context.report({ node, message });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
});

/** A room of src/ may use the rooms before it in this order, never those behind it. */
const layers = aboutImports((file, imported) => {
  const [from, target] = [room(file), room(`${imported}/`)];
  if (!from || !target) return undefined;
  const unknown = [from, target].find((name) => !order.includes(name));
  if (unknown) return `src/${unknown} has no place in the order of rooms`;
  return order.indexOf(target) > order.indexOf(from) && `src/${from} must not use src/${target}`;
});

/** A feature is a folder of src/screens/, and each of those in space/. */
const feature = (file) => /[\\/]src[\\/]screens[\\/]((?:space[\\/])?[^\\/]+)[\\/]/.exec(file)?.[1];

/** What two features need stands in components/shared/ or services/. */
const features = aboutImports((file, imported) => {
  const [from, target] = [feature(file), feature(imported)];
  return from && target && target !== from && `${from} must not use the inside of ${target}`;
});

/**
 * Metro looks for all variants with one ending before the next ending, so beside `index.ts` nobody finds `index.web.tsx`:
 * the browser gets the phones' half without a word.
 */
const halves = {
  create: (context) => ({
    Program: (node) => {
      const [, place, ending] = /^(.+)\.(?:web|ios|android)\.(tsx?)$/.exec(context.filename) ?? [];
      const other = `${place}.${ending === 'ts' ? 'tsx' : 'ts'}`;
      if (place && fs.existsSync(other))
        context.report({ node, message: `${path.basename(other)} must end like the variant for this platform` });
    },
  }),
};

export default { meta: { name: 'own' }, rules: { layers, features, halves } };
