const LEAST = 20;

/** Bars that fit into `width` however large their values; the smallest still shows. */
export function barLengths(values: readonly (number | null | undefined)[], width: number) {
  const lengths = values.map((value) => Math.max(0, value ?? 0) + LEAST);
  const factor = Math.max(1, ...lengths.map((length) => length / Math.max(width, LEAST)));
  return lengths.map((length) => Math.max(LEAST, length / factor));
}
