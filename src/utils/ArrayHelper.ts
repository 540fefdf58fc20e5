import { sumOf } from './amounts';

/** Rows that share a field's value, or what `by` makes of them; the groups in the order of their first rows. */
export function groupBy<Row, Field extends keyof Row>(
  rows: readonly Row[] | null | undefined,
  by: Field,
): Group<Row[Field], Row>[];
export function groupBy<Row, Key>(rows: readonly Row[] | null | undefined, by: (row: Row) => Key): Group<Key, Row>[];
export function groupBy<Row>(rows: readonly Row[] | null | undefined, by: keyof Row | ((row: Row) => unknown)) {
  const groups = new Map<unknown, Group<unknown, Row>>();
  for (const row of rows ?? []) {
    const key = typeof by === 'function' ? by(row) : row[by];
    const group = groups.get(key) ?? { key, data: [] };
    group.data.push(row);
    groups.set(key, group);
  }
  return [...groups.values()];
}

export interface Group<Key, Row> {
  key: Key;
  data: Row[];
}

/** Makes one row of those that are equal in every key field: the first, with the sums and the lists of all. */
export function compareKeysMerge<Row extends Record<string, unknown>>(
  rows: readonly Row[],
  keyFields: readonly string[],
  sumFields: readonly string[],
  joinFields: readonly string[],
): Row[] {
  return groupBy(rows, (row) => JSON.stringify(keyFields.map((field) => row[field]))).map(({ data }) => ({
    ...data[0],
    ...Object.fromEntries(sumFields.map((field) => [field, sumOf(data, field)])),
    ...Object.fromEntries(joinFields.map((field) => [field, data.flatMap((row) => row[field] ?? [])])),
  }));
}

export const ArrayHelper = { compareKeysMerge, groupBy };
