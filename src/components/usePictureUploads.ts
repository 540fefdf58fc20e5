import { useRef } from 'react';
import type { UploadedFile } from '../utils/files';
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
export function usePictureUploads(props: PictureUploadsProps) {
  // Uploads and the preview screen end later than the render that began them.
  const latest = useRef(props);
  latest.current = props;

  const report = (value: Picture[], oriValue: Picture[]) => {
    latest.current = { ...latest.current, value, oriValue };
    latest.current.onChange?.(value, oriValue);
  };

  const pick = async () => {
    const { value, max = 20, onlyWater, needOriginal, hasWatermark, hasAlbum, hasTakePhoto } = latest.current;
    const uploaded = await pickAndUpload({
      // A voucher can be added to a full field, and none would mean any number.
      multiMax: Math.max(1, max - (value?.length ?? 0)),
      ...(onlyWater
        ? { hasWatermark, hasAlbum: false, hasTakePhoto: false }
        : { hasWatermark, hasAlbum, hasTakePhoto }),
      hasFile: false,
    });
    const originals = onlyWater && needOriginal ? await uploadOriginals(uploaded) : [];
    if (!uploaded.length || !originals) return;
    const now = latest.current;
    report(appended(now.value, uploaded, '图片'), originals.length ? appended(now.oriValue, originals, '元图片') : []);
  };

  const remove = (index: number) => {
    const { value, oriValue, onlyWater, needOriginal } = latest.current;
    report(without(value, index), onlyWater && needOriginal ? without(oriValue, index) : []);
  };

  const add = () => {
    pick();
  };

  return { add, remove };
}

async function uploadOriginals(uploaded: readonly Uploaded[]) {
  const urls = await uploadPicked(
    uploaded.map(({ picked }) => ({ key: picked.originalPath ?? picked.key, watermarkData: picked.watermarkData })),
  );
  return urls && uploaded.map(({ picked }, index) => ({ picked, url: urls[index] }));
}

const appended = (list: readonly Picture[] | null | undefined, uploaded: readonly Uploaded[], word: string) => [
  ...(list ?? []),
  ...uploaded.map((one, index) => ({
    name: nameOf(one, (list?.length ?? 0) + index + 1, word),
    url: one.url,
    lastModified: one.picked.lastModified,
  })),
];

const without = <Item>(list: readonly Item[] | null | undefined, index: number) =>
  (list ?? []).filter((_, position) => position !== index);
