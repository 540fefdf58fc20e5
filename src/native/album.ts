import { CameraRoll } from '@react-native-camera-roll/camera-roll';
import ReactNativeBlobUtil from 'react-native-blob-util';
import { Toast } from '~/utils/feedback';
import { getFileSuffix, PIC_SUFFIX } from '~/utils/files';
import { isGranted } from './rights';

/** Saves a picture into the phone's photo library and says how it went. */
export async function saveRemotePicToLocal(url: string) {
  try {
    await savePicture(url);
    Toast.show('已保存到系统相册');
  } catch (error) {
    Toast.show(`保存失败，${(error as Error).message}`);
  }
}

/** Downloads a picture into a file of its own and hands that to the photo library. */
export async function savePicture(url: string) {
  if (!(await isGranted('isWritePermission'))) throw new Error('请先允许使用存储空间');
  const suffix = getFileSuffix(url);
  const file = await ReactNativeBlobUtil.config({
    fileCache: true,
    appendExt: PIC_SUFFIX.includes(suffix) ? suffix : 'jpg',
  })
    .fetch('GET', url)
    .catch(() => undefined);
  try {
    if (file?.info().status !== 200) throw new Error('图片没有下载成功，请检查网络后重试');
    // The phone gives its reasons in English.
    await CameraRoll.saveAsset(`file://${file.path()}`, { type: 'photo' }).catch(() => {
      throw new Error('请检查相册权限和存储空间后重试');
    });
  } finally {
    file?.flush();
  }
}
