/** Native packages that bring no stand-in of their own for tests. */
import { NativeModules, UIManager } from 'react-native';
import { hostModules } from '../preview/host';

for (const [name, module] of Object.entries(hostModules)) {
  NativeModules[name] = { ...NativeModules[name], ...module };
}

UIManager.hasViewManagerConfig = (name) => name === 'NativeDateWheel' || name === 'BarChart';

jest.mock('@bugsnag/react-native', () => ({ start: jest.fn(), notify: jest.fn() }));
jest.mock('@hot-updater/react-native', () => jest.requireActual('../preview/web/hotUpdater'));
jest.mock('@react-native-camera-roll/camera-roll', () => jest.requireActual('../preview/web/cameraRoll'));
jest.mock('@react-native-clipboard/clipboard', () => jest.requireActual('../preview/web/clipboard'));
jest.mock('react-native-blob-util', () => jest.requireActual('../preview/web/blobUtil'));
jest.mock('react-native-camera-kit', () => jest.requireActual('../preview/web/cameraKit'));
jest.mock('react-native-image-picker', () => jest.requireActual('../preview/web/imagePicker'));
jest.mock('react-native-orientation-director', () => jest.requireActual('../preview/web/orientationDirector'));
jest.mock('react-native-pdf', () => 'Pdf');
jest.mock('react-native-view-shot', () => ({
  captureRef: async (_: unknown, { result }: { result?: string }) =>
    result === 'tmpfile' ? 'file:///cache/水印照片.jpg' : 'cGljdHVyZQ==',
}));
jest.mock('react-native-webview', () => 'WebView');
jest.mock('react-native-amap3d', () => jest.requireActual('../preview/web/amap3d'));
jest.mock('react-native-amap-geolocation', () => jest.requireActual('../preview/web/amapGeolocation'));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-mmkv', () => ({
  createMMKV: jest.requireActual('react-native-mmkv/lib/createMMKV/createMockMMKV').createMockMMKV,
}));
jest.mock('react-native/Libraries/ReactNative/requireNativeComponent', () => ({
  __esModule: true,
  default: (name: string) =>
    name === 'NativeDateWheel'
      ? jest.requireActual('../preview/web/NativeDateWheel').NativeDateWheel
      : jest.requireActual('@react-native/jest-preset/jest/mocks/requireNativeComponent').default(name),
}));
