import type { MaterialRow } from '~/services/material';

/** A table may hold lines that were begun and left without a material. */
export const namedLines = (lines?: readonly MaterialRow[] | null) => (lines ?? []).filter((line) => line?.materialName);

export const NAME_LENGTH = 24;

/** What a document is called until the person names it. */
export const firstMaterialName = (lines?: readonly MaterialRow[] | null, maxLength = NAME_LENGTH) =>
  namedLines(lines)[0]?.materialName?.slice(0, maxLength);

/** The message of the first check that fails. */
export const firstProblem = (checks: readonly (readonly [fails: unknown, message: string])[]) =>
  checks.find(([fails]) => fails)?.[1];
