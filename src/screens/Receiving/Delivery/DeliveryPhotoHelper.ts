import { chooseImage, uploadPicked } from '~/components/media/picking';

const onlyWatermark = { multiMax: 1, hasAlbum: false, hasTakePhoto: false, hasFile: false };

export const DeliveryPhotoHelper = {
  /** Hands over the addresses of a delivery note without and with its watermark, once both have been uploaded. */
  async takeNewPhotos(callback: (plain: string[], watermarked: string[]) => void) {
    const picked = await chooseImage(onlyWatermark).catch(() => []);
    const watermarked = await uploadPicked(picked);
    if (!watermarked?.length) return;
    const plain = await uploadPicked(picked.map((one) => ({ ...one, key: one.originalPath ?? one.key })));
    if (plain) callback(plain, watermarked);
  },
};
