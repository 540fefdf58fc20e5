import { addressOf } from '~/utils/files';

type Pictures = readonly ({ url?: string } | string | null)[] | null | undefined;

export const addressesOf = (pictures: Pictures) => (pictures ?? []).flatMap((picture) => addressOf(picture) || []);
