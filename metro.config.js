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
module.exports = config;
