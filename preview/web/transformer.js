const worker = require('metro-transform-worker');

/**
 * The page imitates either phone, so our own code has to ask which one it is instead of having it compiled in.
 * So has the drag grid, whose "native" shadow would be compiled into a page as well.
 */
const asksItself = /^(src|preview)\b|react-native-sortables/;

module.exports = {
  ...worker,
  transform: (config, root, file, data, options) =>
    worker.transform(config, root, file, data, {
      ...options,
      inlinePlatform: options.platform !== 'web' || !asksItself.test(file),
    }),
};
