const { readFileSync } = require('node:fs');
const os = require('node:os');
const path = require('node:path');
const { getDefaultConfig, mergeConfig } = require('@react-native/metro-config');

const SharedResults = require('./preview/web/sharedResults.js');

const inPreview = (file) => path.join(__dirname, 'preview/web', file);
const ownCode = [path.join(__dirname, 'src') + path.sep, path.join(__dirname, 'preview') + path.sep];

// What the browser lacks of the phone is supplied by preview/web, one file a package.
const standIns = require('./preview/web/standIns.json');

function resolveForWeb(context, name, platform) {
  // React brings both of its builds and chooses one when it runs.
  if (name.endsWith(context.dev ? '.production.js' : '.development.js')) return { type: 'empty' };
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

const phoneConfig = getDefaultConfig(__dirname);

module.exports = mergeConfig(phoneConfig, {
  // Metro doesn't look there by itself when it asks whether built code is still good.
  cacheVersion: readFileSync(path.join(__dirname, 'babel.config.js'), 'utf8'),
  cacheStores: ({ FileStore }) => [new SharedResults(), new FileStore({ root: path.join(os.tmpdir(), 'metro-cache') })],
  resolver: {
    platforms: ['android', 'ios', 'web'],
    blockList: [
      // Keeps Metro from watching packages for changes, which takes most of a start: this is the folder
      // itself, while the files in it are looked for one by one.
      /\/node_modules$/,
      // Native sources, tools and doubles hold no module of ours.
      /\/node_modules\/(@[^/]+\/)?[^/]+\/(android|ios|macos|windows|cpp|ReactAndroid|ReactCommon|ReactApple)\/.*/,
      /\/node_modules\/@(babel\/(?!runtime)|biomejs|testing-library|types|typescript).*/,
      /\/node_modules\/(core-js|es-toolkit|hermes-compiler|jest|playwright-core|typescript).*/,
      /\/lucide-react-native\/dist\/(cjs|types)\/.*/,
      new RegExp(`^${path.join(__dirname, '(dist|android|ios)')}/.*`),
    ],
    resolveRequest(context, given, platform) {
      const name = given.replace(/^~\//, path.join(__dirname, 'src/'));
      return platform === 'web'
        ? resolveForWeb(context, name, platform)
        : context.resolveRequest(context, name, platform);
    },
  },
  serializer: {
    getPolyfills: (options) => (options.platform === 'web' ? [] : phoneConfig.serializer.getPolyfills(options)),
  },
  transformerPath: require.resolve('./preview/web/transformer.js'),
  transformer: {
    enableBabelRCLookup: false,
    getTransformOptions: async () => ({ transform: { experimentalImportSupport: false, inlineRequires: true } }),
  },
});
