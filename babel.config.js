module.exports = (api) => {
  const test = api.env('test');
  return {
    presets: [
      ['module:@react-native/babel-preset', { enableBabelRuntime: require('@babel/runtime/package.json').version }],
    ],
    plugins: [
      '@babel/plugin-transform-class-static-block',
      ['@babel/plugin-proposal-decorators', { version: '2023-11' }],
      ...(test ? ['@babel/plugin-transform-dynamic-import'] : []),
      'react-native-worklets/plugin',
    ],
  };
};
