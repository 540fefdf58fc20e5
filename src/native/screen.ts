import { NativeModules } from 'react-native';

let isOverlaid: boolean | undefined;

/**
 * Whether the window reaches behind the system's bars, as Android decides when the host opens it. Asked once: each
 * question lets React Native believe that we know the window's size.
 */
export function isEdgeToEdge() {
  isOverlaid ??= Boolean(NativeModules.DeviceInfo?.getConstants?.().isEdgeToEdge);
  return isOverlaid;
}
