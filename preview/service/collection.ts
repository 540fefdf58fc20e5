import { page, Refusal } from './types';

/** Fields that a row must have, or a test of it. A field asked with nothing (undefined, null or "") filters nothing. */
export type Where<Row> = { [Field in keyof Row]?: unknown } | ((row: Row) => unknown);

/** Lets a field pass that holds the text, as searches do: `{ name: containing(query.name) }`. */
export const containing = (text: unknown) => (value: unknown) => String(value ?? '').includes(String(text ?? ''));

/** Lets a date or time pass whose day lies between the two, either of which may be open. */
export const between = (from?: string | null, to?: string | null) => (value: unknown) => {
  const day = String(value ?? '').slice(0, 10);
  return (!from || day >= from.slice(0, 10)) && (!to || day <= to.slice(0, 10));
};

function passes(value: unknown, wanted: unknown): boolean {
  if (typeof wanted === 'function') return Boolean(wanted(value));
  if (Array.isArray(wanted)) return !wanted.length || wanted.some((one) => passes(value, one));
  // As texts, since the query of a GET has nothing else.
  return wanted === undefined || wanted === null || wanted === '' || String(value) === String(wanted);
}

const test = <Row>(where: Where<Row>) =>
  typeof where === 'function'
    ? (where as (row: Row) => unknown)
    : (row: Row) => Object.entries(where).every(([field, wanted]) => passes(row[field as keyof Row], wanted));

interface Settings<Key> {
  /** What a record is called when it can't be found. */
  name?: string;
  /** The field that tells records apart. */
  key?: Key;
  /** What new ids begin with. */
  prefix?: string;
}

/** The records of one kind, newest first. Writes change them in place, so every area sees them. */
export function collection<Row extends Record<Key, unknown>, Key extends string = 'id'>(
  first: readonly Row[],
  { name = '记录', key = 'id' as Key, prefix = 'new' }: Settings<Key> = {},
) {
  const rows = [...first];
  let lastId = 1000;

  const get = (id: unknown) => rows.find((row) => String(row[key]) === String(id));
  const find = (id: unknown) => {
    const row = get(id);
    if (!row) throw new Refusal(`${name}不存在或已被删除`);
    return row;
  };
  const filter = (where: Where<Row> = {}) => rows.filter(test(where));

  return {
    rows: rows as readonly Row[],
    /** Nothing for an unknown id, which `find` refuses. */
    get,
    find,
    filter,
    page: (query: Parameters<typeof page>[1], where?: Where<Row>) => page(filter(where), query),
    add(fields: Omit<Row, Key> & Partial<Pick<Row, Key>>) {
      const row = { ...fields, [key]: fields[key] || `${prefix}${++lastId}` } as Row;
      rows.unshift(row);
      return row;
    },
    change(id: unknown, fields: Partial<Row>) {
      const row = find(id);
      return Object.assign(row, fields, { [key]: row[key] }) as Row;
    },
    remove(id: unknown) {
      rows.splice(rows.indexOf(find(id)), 1);
    },
  };
}
