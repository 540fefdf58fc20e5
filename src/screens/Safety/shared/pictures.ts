import { addressOf, type UploadedFile } from '~/utils/files';

type Pictures = readonly ({ name?: string | null; url?: string } | string | null)[] | null | undefined;

export const addressesOf = (pictures: Pictures) => (pictures ?? []).flatMap((picture) => addressOf(picture) || []);

/** Saved pictures as a form takes them: it tells pictures from other attachments by their names. */
export const picturesOf = (pictures: Pictures): UploadedFile[] =>
  (pictures ?? []).flatMap((picture, index) => {
    const url = addressOf(picture);
    const file = typeof picture === 'string' ? undefined : picture;
    return url ? { ...file, name: file?.name || `图片${index + 1}.png`, url } : [];
  });
