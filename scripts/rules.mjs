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

/** A room of src/ may use the rooms before it in this order, never those behind it. */
const layers = {
  create: (context) => {
    const from = room(context.filename);
    const check = (node) => {
      const to = node.source?.value;
      if (!from || typeof to !== 'string' || !to.startsWith('.')) return;
      const target = room(`${path.resolve(path.dirname(context.filename), to)}/`);
      if (!target) return;
      const unknown = [from, target].find((name) => !order.includes(name));
      if (unknown) context.report({ node, message: `src/${unknown} has no place in the order of rooms` });
      else if (order.indexOf(target) > order.indexOf(from))
        context.report({ node, message: `src/${from} must not use src/${target}` });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};

/** A feature is a folder of src/screens/, and each of those in space/. */
const feature = (file) => /[\\/]src[\\/]screens[\\/]((?:space[\\/])?[^\\/]+)[\\/]/.exec(file)?.[1];

/** What two features need stands in components/shared/ or services/. */
const features = {
  create: (context) => {
    const from = feature(context.filename);
    const check = (node) => {
      const to = node.source?.value;
      if (!from || typeof to !== 'string' || !to.startsWith('.')) return;
      const target = feature(path.resolve(path.dirname(context.filename), to));
      if (target && target !== from) context.report({ node, message: `${from} must not use the inside of ${target}` });
    };
    return { ImportDeclaration: check, ImportExpression: check, ExportNamedDeclaration: check };
  },
};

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
