import { getFileSuffix, PIC_SUFFIX, type UploadedFile } from '~/utils/files';
import { useFollowing } from '../hooks/useFollowing';
import { useLateChange } from '../hooks/useLateChange';

type Files = readonly UploadedFile[] | null | undefined;

/**
 * The pictures of a list that other attachments share. Changes keep those, behind the pictures; records
 * without a name can't be told apart and stay as well, unseen.
 */
export function usePictureFiles(value: Files, onChange?: (files: UploadedFile[]) => void) {
  const [files, setFiles] = useFollowing(value);
  const now = split(files);

  const change = useLateChange(now, ({ pictures, others }) => {
    const next = [...pictures, ...others];
    setFiles(next);
    onChange?.(next);
  });
  const add = (urls: readonly string[]) =>
    change(({ pictures, others }) => ({
      pictures: [...pictures, ...urls.map((url, index) => ({ name: `图片${pictures.length + index + 1}.png`, url }))],
      others,
    }));
  const remove = (index: number) =>
    change(({ pictures, others }) => ({ pictures: pictures.filter((_, position) => position !== index), others }));

  return { ...now, add, remove };
}

const split = (files: Files) => ({
  pictures: files?.filter(isPicture) ?? [],
  others: files?.filter((file) => !isPicture(file)) ?? [],
});

const isPicture = (file: UploadedFile | null) => Boolean(file?.name) && PIC_SUFFIX.includes(getFileSuffix(file?.name));
