const worker = require('metro-transform-worker');

/** The page imitates either phone, so our own code has to ask which one it is instead of having it compiled in. */
module.exports = {
  ...worker,
  transform: (config, root, file, data, options) =>
    worker.transform(config, root, file, data, {
      ...options,
      inlinePlatform: options.platform !== 'web' || !/^(src|preview)\b/.test(file),
    }),
};
