import type { MaterialRow } from '~/services/Material/material';
import { asTableRow } from '~/stores/Material/materialSelection';

/** Lines in the order in which they come: the place that each had in some earlier table says nothing here. */
export const placeless = (lines?: readonly MaterialRow[] | null): MaterialRow[] =>
  (lines ?? []).map(({ index: _, ...line }) => asTableRow(line));

/** The lines of a table in its order, to be sent. It may hold some that were begun and left without a material. */
export const namedLines = (lines?: readonly MaterialRow[] | null) =>
  placeless(
    (lines ?? [])
      .filter((line) => line?.materialName)
      .sort((one, other) => Number(one.index ?? 0) - Number(other.index ?? 0)),
  );

export const NAME_LENGTH = 24;

/** What a document is called until the person names it. */
export const firstMaterialName = (lines?: readonly MaterialRow[] | null, maxLength = NAME_LENGTH) =>
  namedLines(lines)[0]?.materialName?.slice(0, maxLength);
