const { getDefaultConfig } = require('expo/metro-config');
const config = getDefaultConfig(__dirname);
// Builds inline EXPO_PUBLIC_* values, but Metro's cache key does not hold them.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(([a], [b]) => a.localeCompare(b)),
);
config.transformer.babelTransformerPath = require.resolve('react-native-svg-transformer/expo');
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
config.resolver.assetExts = config.resolver.assetExts.filter((ending) => ending !== 'svg').concat('woff2');
config.resolver.sourceExts.push('svg');
// In a browser the app starts after its script has run, not within it: V8 reads a whole script a second time when an
// exception or a stack trace meets it at the top, which is a fifth of the start.
config.serializer.getRunModuleStatement = (id, prefix) =>
  `globalThis.document ? queueMicrotask(() => ${prefix}__r(${id})) : ${prefix}__r(${id});`;
module.exports = config;
