import { getPicPathPerPlatfrom, mayPick, takeWaterMarkPic } from '~/components/media/picking';
import { hostModule } from '~/native/host';
import { getRootStore } from '~/stores/RootStore';
import { Toast } from '~/utils/feedback';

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

/** Takes a photo with the host's watermark camera and uploads it, while the module is covered. */
export function takeDeliveryPhoto(options: PhotoOptions = {}) {
  const step = shootAndUpload(options);
  getRootStore().loading.setFullLoading(step);
  return step;
}

async function shootAndUpload({ asksRights, keepsPlain }: PhotoOptions): Promise<DeliveryPhoto | undefined> {
  if (asksRights && !(await mayPick().catch(() => false))) return undefined;
  const shot = await takeWaterMarkPic();
  const path = shot && getPicPathPerPlatfrom(shot);
  if (!path) return undefined;
  try {
    const watermarked = await upload(path);
    return { watermarked, plain: keepsPlain ? await upload(shot.originalPath ?? path) : [] };
  } catch {
    Toast.show('图片上传失败，请重新上传');
    return undefined;
  }
}

async function upload(path: string) {
  const urls = (await hostModule('UploadModule')?.uploadApprovalImages?.([path])) as string[] | undefined;
  if (!urls?.length) throw new Error('上传失败');
  return urls;
}
