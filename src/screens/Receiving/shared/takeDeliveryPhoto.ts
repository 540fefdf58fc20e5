import { getPicPathPerPlatfrom, mayPick, takeWaterMarkPic, uploadApprovalImages } from '~/components/media/picking';

/** The addresses of one photo. */
export interface DeliveryPhoto {
  watermarked: readonly string[];
  plain: readonly string[];
}

interface PhotoOptions {
  /** Asks Android for camera and storage first. */
  asksRights?: boolean;
  /** Also uploads the picture without its watermark: both arrive, or neither counts. */
  keepsPlain?: boolean;
}

const GIVEN_UP = '图片上传失败，请重新上传';

/** Takes a photo with the host's watermark camera and uploads it. What failed can be sent again without a new photo. */
export async function takeDeliveryPhoto({
  asksRights,
  keepsPlain,
}: PhotoOptions = {}): Promise<DeliveryPhoto | undefined> {
  if (asksRights && !(await mayPick().catch(() => false))) return undefined;
  const shot = await takeWaterMarkPic();
  const path = shot && getPicPathPerPlatfrom(shot);
  if (!path) return undefined;
  const upload = (picture: string) => uploadApprovalImages([{ uri: picture, path: picture }], GIVEN_UP);
  const watermarked = await upload(path);
  const plain = watermarked && keepsPlain ? await upload(shot.originalPath ?? path) : [];
  return watermarked && plain && { watermarked, plain };
}
