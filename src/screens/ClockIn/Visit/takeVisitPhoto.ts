import { type LocalFile, takeWaterMarkPic, uploadApprovalImages } from '~/components/media/picking';

interface VisitShot {
  /** None when the person left the camera without a photo. */
  shot?: LocalFile;
  urls: readonly string[];
}

/** Takes a photo with its watermark and uploads it. Nothing when it couldn't be uploaded, which has been said. */
export async function takeVisitPhoto(): Promise<VisitShot | undefined> {
  const shot = await takeWaterMarkPic();
  if (!shot) return { urls: [] };
  const urls = await uploadApprovalImages([shot], '图片上传失败，请重新上传');
  return urls && { shot, urls };
}
