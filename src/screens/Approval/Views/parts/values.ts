/** A text or a figure, as the service sends either. */
export type Scalar = string | number | null | undefined;

/** A record with these plain fields, any of which may be missing. */
export type Fields<Name extends string> = { [Key in Name]?: Scalar };

export type List<Item> = readonly Item[] | null | undefined;

export const isRecord = (value: unknown): value is object =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Approvals keep what was once entered, so a list may be anything by now, and may have holes. */
export const listOf = <Item>(list: List<Item>): Item[] =>
  Array.isArray(list) ? list.filter((item) => item != null) : [];

/** What of a value can be written down: a record has no text. */
export function textOf(value: unknown): string {
  if (Array.isArray(value)) return value.map(textOf).filter(Boolean).join(',');
  return typeof value === 'string' || Number.isFinite(value) ? String(value) : '';
}

/** The parts that are there, run together. */
export const joined = (parts: readonly unknown[], separator = '') => parts.map(textOf).filter(Boolean).join(separator);

/** A unit stands only after a value. */
export const withUnit = (value: unknown, unit: unknown) => (textOf(value) ? joined([value, unit]) : '');

export type Address = Fields<'provinceName' | 'cityName' | 'areaName' | 'street'>;

export const addressText = (address: Address | null | undefined) =>
  joined([address?.provinceName, address?.cityName, address?.areaName, address?.street]);

/** Forms send an untouched list as one empty record. */
export const hasRows = (rows: List<object>) => Object.keys(rows?.[0] ?? {}).length > 0;
