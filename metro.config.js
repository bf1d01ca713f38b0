const { createHash } = require('node:crypto');
const { readFileSync } = require('node:fs');
const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
// What a build inlines, and how it is compiled: Metro's cache key does not hold them.
config.cacheVersion = JSON.stringify([
  readFileSync(`${__dirname}/babel.config.js`, 'utf8'),
  ...Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(([a], [b]) => a.localeCompare(b)),
]);
config.transformer.babelTransformerPath = require.resolve('react-native-svg-transformer/expo');
config.transformer.getTransformOptions = async (_, { dev, platform }) => {
  // Tests and measurements build for phones too.
  const isRelease = !dev && platform !== 'web' && !process.env.TRIED && !process.env.DEMO;
  if (isRelease) require('./config/checkRelease')();
  return { transform: { experimentalImportSupport: false, inlineRequires: true } };
};
config.resolver.assetExts = config.resolver.assetExts.filter((ending) => ending !== 'svg').concat('woff2');
config.resolver.sourceExts.push('svg');
// In development the files with settings would win over what `npm start` says.
config.watcher.additionalExts = [];
// The phones' script for tests has the gallery too, which phones have not.
if (process.env.TRIED) config.resolver.sourceExts.unshift('tried.ts');
// In a browser the app starts after its script has run, not within it: V8 reads a whole script a second time when an
// exception or a stack trace meets it at the top, which is a fifth of the start.
config.serializer.getRunModuleStatement = (id, prefix) =>
  `globalThis.document ? queueMicrotask(() => ${prefix}__r(${id})) : ${prefix}__r(${id});`;
// A browser starts sooner with one file than with three, so the runtime joins the entry. What later files share joins the
// two that the entry asks for; what comes a second time is ignored. Source maps would no longer fit, so a build with them
// keeps the files apart.
const serialize = config.serializer.customSerializer;
config.serializer.customSerializer = async (...input) => {
  const output = await serialize(...input);
  const files = output.artifacts ?? [];
  const fileOf = (origin) => files.find(({ type, originFilename }) => type === 'js' && originFilename.endsWith(origin));
  const [runtime, common] = [fileOf('__expo-metro-runtime.js'), fileOf('__common.js')];
  if (!runtime || !common || files.some(({ type }) => type === 'map')) return output;
  const join = (first, second) => {
    second.source = `${first.source}\n${second.source}`;
    const { filename } = second;
    second.filename = filename.replace(/\w+(?=\.js$)/, createHash('md5').update(second.source).digest('hex'));
    for (const file of files) file.source = String(file.source).replaceAll(filename, second.filename);
  };
  join(common, fileOf('src/Main.tsx'));
  join(common, fileOf('src/pictures/drawings.ts'));
  join(runtime, fileOf('index.ts'));
  for (const { metadata } of files) metadata.requires = [];
  return { ...output, artifacts: files.filter((file) => file !== runtime && file !== common) };
};
module.exports = config;
