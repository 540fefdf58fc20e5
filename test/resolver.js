const path = require('node:path');
const native = require('@react-native/jest-preset/jest/resolver.js');
const worklets = require('react-native-reanimated/jest/resolver.js');

/** `~/` is src/ and, before test/ and preview/, the project itself: as `paths` of tsconfig.json have it. */
const withoutAlias = (name) =>
  name.replace(/^~\/(test\/|preview\/)?/, (_, beside = 'src/') => path.join(__dirname, '..', beside));

/** Our pictures are kept at three times their size only; Metro finds them by their plain name. */
const isOwnPicture = (name, { basedir }) => name.endsWith('.png') && !basedir.includes('node_modules');

module.exports = (name, options) =>
  worklets(withoutAlias(isOwnPicture(name, options) ? name.replace(/\.png$/, '@3x.png') : name), {
    ...options,
    defaultResolver: (request, inner) => native(request, { ...inner, defaultResolver: options.defaultResolver }),
  });
