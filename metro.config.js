const { readFileSync } = require('node:fs');
const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const inPreview = (file) => path.join(__dirname, 'preview/web', file);
const ownCode = [path.join(__dirname, 'src') + path.sep, path.join(__dirname, 'preview') + path.sep];

// What the browser lacks of the phone is supplied by preview/web, one file a package.
const standIns = require('./preview/web/standIns.json');

function resolveForWeb(context, name, platform) {
  const webContext = { ...context, preferNativePlatform: false };
  const isOwn = ownCode.some((folder) => context.originModulePath.startsWith(folder));
  let target = name.replace(/^react-native-web\/dist\/cjs\//, 'react-native-web/dist/');
  if (name === 'react-native') {
    // Libraries see the browser; our own code sees the phone that the page imitates.
    target = inPreview(isOwn && !context.originModulePath.includes('/preview/web/') ? 'phone.ts' : 'reactNative.ts');
  } else if (name === '@react-native/assets-registry/registry') {
    target = 'react-native-web/dist/modules/AssetRegistry';
  } else if (Object.hasOwn(standIns, name)) {
    target = inPreview(standIns[name]);
  }
  return context.resolveRequest(webContext, target, platform);
}

module.exports = mergeConfig(getDefaultConfig(__dirname), {
  // Metro doesn't look there by itself when it asks whether built code is still good.
  cacheVersion: readFileSync(path.join(__dirname, 'babel.config.js'), 'utf8'),
  resolver: {
    platforms: ['android', 'ios', 'web'],
    // Native sources and tools hold no module, yet looking through them takes most of a start.
    blockList: [
      /\/node_modules\/(@[^/]+\/)?[^/]+\/(android|ios|macos|windows|cpp|ReactAndroid|ReactCommon|ReactApple)\/.*/,
      /\/node_modules\/(@typescript|@biomejs|@types|typescript|playwright-core|hermes-compiler)\/.*/,
      new RegExp(`^${path.join(__dirname, 'dist')}/.*`),
    ],
    resolveRequest: (context, name, platform) =>
      platform === 'web' ? resolveForWeb(context, name, platform) : context.resolveRequest(context, name, platform),
  },
  transformerPath: require.resolve('./preview/web/transformer.js'),
  transformer: {
    getTransformOptions: async () => ({ transform: { experimentalImportSupport: false, inlineRequires: true } }),
  },
});
