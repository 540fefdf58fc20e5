const helpers = { version: require('@babel/runtime/package.json').version };

/** Browsers know all of today's syntax but types, markup, decorators and worklets: the rest stays as written. */
const browser = {
  ignore: [/\/node_modules\/.*\/cjs\//],
  overrides: [
    { test: /\.ts$/, plugins: ['@babel/plugin-transform-typescript'] },
    { test: /\.tsx$/, plugins: [['@babel/plugin-transform-typescript', { isTSX: true }]] },
    {
      exclude: /node_modules.*js$/,
      plugins: [
        ['@babel/plugin-proposal-decorators', { version: '2023-11' }],
        ['@babel/plugin-transform-react-jsx', { runtime: 'automatic' }],
      ],
    },
    {
      plugins: [
        ['@babel/plugin-transform-runtime', helpers],
        ['@babel/plugin-transform-modules-commonjs', { strictMode: false, allowTopLevelThis: true }],
      ],
    },
    { exclude: /node_modules\/(react|react-dom|react-native-web|mobx)\//, plugins: ['react-native-worklets/plugin'] },
  ],
};

module.exports = (api) => {
  if (api.caller((caller) => caller?.platform === 'web')) return browser;
  const test = api.env('test');
  return {
    presets: [['module:@react-native/babel-preset', { enableBabelRuntime: helpers.version }]],
    plugins: [
      '@babel/plugin-transform-class-static-block',
      ['@babel/plugin-proposal-decorators', { version: '2023-11' }],
      ...(test ? ['@babel/plugin-transform-dynamic-import'] : []),
      'react-native-worklets/plugin',
    ],
  };
};
