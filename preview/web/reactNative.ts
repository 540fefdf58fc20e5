/** react-native as libraries find it in the browser: what react-native-web offers and what it lacks. */
import { View, UIManager as WebUIManager } from 'react-native-web';
import { hostModules } from '../host';
import { NativeDateWheel } from './NativeDateWheel';

export * from 'react-native-web';
export { Alert } from './Alert';
export { TextInput } from './TextInput';

export const NativeModules = hostModules;
export const TurboModuleRegistry = {
  get: () => null,
  getEnforcing: (name: string) => {
    throw new Error(`${name} is not there in the browser`);
  },
};
export const requireNativeComponent = (name: string) => (name === 'NativeDateWheel' ? NativeDateWheel : View);
export const UIManager = { ...WebUIManager, hasViewManagerConfig: (name: string) => name === 'NativeDateWheel' };
export const codegenNativeComponent = () => View;
export const codegenNativeCommands = () => ({});
export const PermissionsAndroid = {
  PERMISSIONS: new Proxy({}, { get: (_, name) => name }),
  RESULTS: { GRANTED: 'granted', DENIED: 'denied', NEVER_ASK_AGAIN: 'never_ask_again' },
  check: async () => true,
  request: async () => 'granted',
  requestMultiple: async (names: string[]) => Object.fromEntries(names.map((name) => [name, 'granted'])),
};
export const ToastAndroid = { show: () => {}, SHORT: 0, LONG: 1 };
/** A page has no back key. */
export const BackHandler = { addEventListener: () => ({ remove: () => {} }), exitApp: () => {} };
