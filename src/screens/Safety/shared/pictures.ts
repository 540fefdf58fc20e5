import { addressOf, type UploadedFile } from '~/utils/files';

type Pictures = readonly (UploadedFile | string | null)[] | null | undefined;

export const addressesOf = (pictures: Pictures) => (pictures ?? []).flatMap((picture) => addressOf(picture) || []);
