import { download } from '../host/media';

/** The browser's downloads stand for the photo library. */
export const CameraRoll = {
  saveAsset: async (address: string) => download(address.replace('file://', ''), '照片'),
};
