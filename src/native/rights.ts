import { PermissionsAndroid, Platform } from 'react-native';
import { Toast } from '~/utils/feedback';
import { hostModule } from './host';
import { isAndroid } from './platform';

const rights = {
  isCameraPermission: { name: PermissionsAndroid.PERMISSIONS.CAMERA, subject: '相机' },
  isWritePermission: { name: PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE, subject: '存储空间' },
  isLocationPermission: { name: PermissionsAndroid.PERMISSIONS.ACCESS_FINE_LOCATION, subject: '定位' },
} as const;

type Right = keyof typeof rights;

/** From Android 10 on every app may add pictures, and later ones refuse the right to whoever asks for it. */
const needsNoRight = (right: Right) => right === 'isWritePermission' && Number(Platform.Version) >= 29;

/** Asks on Android for one right; the host asks the person, or the phone where the host can't. */
export async function isGranted(right: Right) {
  if (!isAndroid() || needsNoRight(right)) return true;
  const ask = hostModule('PermissionModule')?.[right];
  if (ask) return (await ask())?.isPermission === 'true';
  return (await PermissionsAndroid.request(rights[right].name)) === PermissionsAndroid.RESULTS.GRANTED;
}

/** Asks for one right after the other, up to the first refusal, and then says where it can be given. */
export async function mayUse(...needed: Right[]) {
  for (const right of needed) {
    if (await isGranted(right).catch(() => false)) continue;
    Toast.show(`请先在系统设置中允许使用${rights[right].subject}`);
    return false;
  }
  return true;
}
