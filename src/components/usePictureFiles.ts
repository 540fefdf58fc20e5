import { getFileSuffix, PIC_SUFFIX, type UploadedFile } from '../utils/files';
import { useFollowing } from './useFollowing';
import { useStable } from './useStable';

type Files = readonly UploadedFile[] | null | undefined;

/**
 * The pictures of a list that other attachments share. Changes keep those, behind the pictures; records
 * without a name can't be told apart and stay as well, unseen.
 */
export function usePictureFiles(value: Files, onChange?: (files: UploadedFile[]) => void) {
  const [files, setFiles] = useFollowing(value);
  const pictures = files?.filter(isPicture) ?? [];
  const others = files?.filter((file) => !isPicture(file)) ?? [];

  // Uploads and the viewer end later than the render that began them.
  const change = useStable((edit: (now: UploadedFile[]) => UploadedFile[]) => {
    const next = [...edit(pictures), ...others];
    setFiles(next);
    onChange?.(next);
  });
  const add = (urls: readonly string[]) =>
    change((now) => [...now, ...urls.map((url, index) => ({ name: `图片${now.length + index + 1}.png`, url }))]);
  const remove = (index: number) => change((now) => now.filter((_, position) => position !== index));

  return { pictures, others, add, remove };
}

const isPicture = (file: UploadedFile | null) => Boolean(file?.name) && PIC_SUFFIX.includes(getFileSuffix(file?.name));
