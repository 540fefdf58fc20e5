const untranspiled = [
  '(jest-)?react-native',
  '@react-native',
  '@react-navigation',
  'mobx',
  'rc-',
  '@rc-component',
  '@babel/runtime',
  'lucide-react-native',
  'nitro-core',
  '@hot-updater',
  '@bugsnag',
];

module.exports = {
  preset: '@react-native/jest-preset',
  resolver: '<rootDir>/test/resolver.js',
  setupFiles: ['react-native-gesture-handler/jestSetup', '<rootDir>/test/nativePackages.ts'],
  setupFilesAfterEnv: ['<rootDir>/test/timers.ts', '<rootDir>/test/setup.ts'],
  transform: { '\\.mjs$': 'babel-jest' },
  moduleFileExtensions: ['ts', 'tsx', 'js', 'jsx', 'json', 'mjs', 'cjs', 'node'],
  transformIgnorePatterns: [`node_modules/(?!(${untranspiled.join('|')}))`],
  testPathIgnorePatterns: ['/node_modules/', '<rootDir>/e2e/', '<rootDir>/dist/'],
  testTimeout: 180_000,
};
