import type { InvoiceConfirmParams } from './routes';

/** The way through the photos. An entry is a photo's address or, once that was saved, the id of its invoice. */
export interface Walk {
  entries: readonly string[];
  index: number;
}

export const isPhoto = (entry: string) => String(entry).includes('http');

/** A saved invoice is a walk of one entry. */
export function startWalk({ id, imageUrls, imageUrlData }: InvoiceConfirmParams): Walk {
  if (id) return { entries: [id], index: 0 };
  const given: unknown = imageUrls ?? parse(imageUrlData);
  return { entries: Array.isArray(given) ? given.filter((entry) => entry && typeof entry === 'string') : [], index: 0 };
}

function parse(text = '') {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

export const without = ({ entries, index }: Walk): Walk => ({
  entries: entries.filter((_, at) => at !== index),
  index,
});

/** An invoice that was saved without an id can't be shown again, and must not be added again. */
export const afterSaving = (walk: Walk, id: string | null | undefined): Walk =>
  id
    ? { entries: walk.entries.map((entry, at) => (at === walk.index ? id : entry)), index: walk.index + 1 }
    : without(walk);

export const isOver = ({ entries, index }: Walk) => index >= entries.length;
