import type { UploadedFile } from '~/utils/files';
import { useLateChange } from '../hooks/useLateChange';
import { nameOf, type PickOptions, pickAndUpload, type Uploaded, uploadPicked } from './picking';

type Picture = UploadedFile | string;

export interface PictureUploadsProps extends Pick<PickOptions, 'hasWatermark' | 'hasAlbum' | 'hasTakePhoto'> {
  value?: readonly Picture[] | null;
  /** Hears the pictures and, where they are kept, the same without their watermark. */
  onChange?: (pictures: Picture[], originals: Picture[]) => void;
  /** Offers the watermark camera only. */
  onlyWater?: boolean;
  /** With `onlyWater`: also keeps the pictures without their watermark, in `oriValue`. */
  needOriginal?: boolean;
  oriValue?: readonly Picture[] | null;
  max?: number;
}

/** Adds pictures to a field's list and takes them from it. */
export function usePictureUploads({
  value,
  onChange,
  onlyWater,
  needOriginal,
  oriValue,
  max = 20,
  hasWatermark,
  hasAlbum,
  hasTakePhoto,
}: PictureUploadsProps) {
  const keepsOriginals = onlyWater && needOriginal;
  const change = useLateChange(
    { pictures: value ?? [], originals: (keepsOriginals && oriValue) || [] },
    ({ pictures, originals }) => onChange?.([...pictures], [...originals]),
  );

  const pick = async () => {
    const uploaded = await pickAndUpload({
      // A voucher can be added to a full field, and none would mean any number.
      multiMax: Math.max(1, max - (value?.length ?? 0)),
      ...(onlyWater
        ? { hasWatermark, hasAlbum: false, hasTakePhoto: false }
        : { hasWatermark, hasAlbum, hasTakePhoto }),
      hasFile: false,
    });
    const added = keepsOriginals ? await uploadOriginals(uploaded) : [];
    if (!uploaded.length || !added) return;
    change(({ pictures, originals }) => ({
      pictures: appended(pictures, uploaded, '图片'),
      originals: appended(originals, added, '元图片'),
    }));
  };
  const add = () => {
    pick();
  };
  const remove = (index: number) =>
    change(({ pictures, originals }) => ({
      pictures: without(pictures, index),
      originals: without(originals, index),
    }));

  return { add, remove };
}

async function uploadOriginals(uploaded: readonly Uploaded[]) {
  const urls = await uploadPicked(
    uploaded.map(({ picked }) => ({ key: picked.originalPath ?? picked.key, watermarkData: picked.watermarkData })),
  );
  return urls && uploaded.map(({ picked }, index) => ({ picked, url: urls[index] }));
}

const appended = (list: readonly Picture[], uploaded: readonly Uploaded[], word: string): Picture[] => [
  ...list,
  ...uploaded.map((one, index) => ({
    name: nameOf(one, list.length + index + 1, word),
    url: one.url,
    lastModified: one.picked.lastModified,
  })),
];

const without = (list: readonly Picture[], index: number) => list.filter((_, position) => position !== index);
