import { type Asset, launchCamera } from 'react-native-image-picker';
import { Toast } from '~/utils/feedback';
import { awaitHost } from './host';
import { isAndroid } from './platform';
import { mayUse } from './rights';

/** A photo just taken: its local address, and on Android also its path. */
export interface Shot extends Asset {
  path?: string;
}

interface CameraAnswer {
  didCancel?: boolean;
  error?: string;
  assets?: Shot[];
}

/** Opens the phone's camera for one photo. */
export async function takePhoto(): Promise<CameraAnswer> {
  // Android opens even its own camera only for an app that may use the camera.
  if (!(await mayUse('isCameraPermission'))) return { error: 'permission' };
  const { didCancel, errorCode, errorMessage, assets } = await awaitHost(launchCamera({ mediaType: 'photo' }));
  if (errorCode) Toast.show('相机打不开，请在系统设置中允许使用相机');
  const withPath = (asset: Asset) => ({ ...asset, path: asset.uri?.replace(/^file:\/\//, '') });
  return {
    didCancel,
    error: errorMessage || errorCode,
    assets: isAndroid() ? assets?.map(withPath) : assets,
  };
}
