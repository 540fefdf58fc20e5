import type { MaterialRow } from '~/services/Material/material';
import { asTableRow } from '~/stores/Material/materialSelection';
import { calcTotal } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { isEmpty } from '~/utils/objects';
import type { MaterialTableColumn } from './columns';

/** What tells the rows of one table apart. */
export const keyOfRow = ({ tempId, id, supplierMaterial }: MaterialRow, index: number) =>
  tempId ?? id ?? supplierMaterial ?? index;

/** A row that invites to add a material. */
export const makeEmptyRow = (): MaterialRow => ({ tempId: Date.now() });

/** Without the rows that only invite to add one. */
export const namedRows = (rows: readonly MaterialRow[] | null | undefined) =>
  (rows ?? []).map(asTableRow).filter(({ materialName }) => materialName);

const ofMaterial = ['materialName', 'specification', 'unit'] as const;

const trimmed = (text: MaterialRow['materialName']) => String(text ?? '').trim();

/** Whether both rows name the same material; a missing specification is an empty one. */
export const isSameMaterial = (one: MaterialRow, other: MaterialRow) =>
  ofMaterial.every((key) => trimmed(one[key]) === trimmed(other[key]));

/** A typed row, its material without blanks around the words. */
export const tidied = (row: MaterialRow): MaterialRow => ({
  ...row,
  ...Object.fromEntries(ofMaterial.flatMap((key) => (row[key] ? [[key, trimmed(row[key])]] : []))),
});

/** Where a row is by now. Figures may have come for it since, and others may have gone. */
export function placeOf(rows: readonly MaterialRow[], row: MaterialRow) {
  const at = rows.indexOf(row);
  const isIt = (one: MaterialRow) => keyOfRow(one, -1) === keyOfRow(row, -1) && isSameMaterial(one, row);
  return at >= 0 ? at : rows.findIndex(isIt);
}

/** The rows that a picker hands back. Those that it was given and has left alone are as they are by now. */
export function asTheyAreNow(
  picked: readonly MaterialRow[],
  given: readonly MaterialRow[],
  now: readonly MaterialRow[],
) {
  const texts = given.map((row) => JSON.stringify(row));
  return picked.map((row) => {
    const at = texts.indexOf(JSON.stringify(row));
    return (at >= 0 && now[placeOf(now, given[at])]) || row;
  });
}

/** The members of a row that the person fills in; the others are the library's word on its material. */
export const getTypedKeys = (columns: readonly MaterialTableColumn[] = []) =>
  new Set<string>([...ofMaterial, ...columns.map(({ dataIndex }) => dataIndex)]);

export const pickMembers = (row: MaterialRow | null | undefined, isPicked: (key: string) => boolean): MaterialRow =>
  Object.fromEntries(Object.entries(row ?? {}).filter(([key]) => isPicked(key)));

/** The rows with another one in that place, or after the last. */
export const withRow = (rows: readonly MaterialRow[], index: number, row: MaterialRow) =>
  index < rows.length ? rows.map((one, at) => (at === index ? row : one)) : [...rows, row];

/** Sets one member of the rows in these places. */
export const withMember = (rows: readonly MaterialRow[], indexes: readonly number[], changes: MaterialRow) =>
  rows.map((row, at) => (indexes.includes(at) ? { ...row, ...changes } : row));

/** The members with quantity, unit price and their product. */
interface AmountKeys {
  countKey: string;
  priceKey: string;
  amountKey: string;
}

/** The product of these members; none while one is missing. */
export const getProduct = (row: MaterialRow, factors: readonly string[]) =>
  factors.some((key) => isEmpty(row[key])) ? undefined : calcTotal(row, factors);

/** The row with its amount to four decimals, or without one while a factor is missing. */
export const withAmount = (row: MaterialRow, { countKey, priceKey, amountKey }: AmountKeys): MaterialRow => ({
  ...row,
  [amountKey]: formatNumber(getProduct(row, [countKey, priceKey]), '0.0000') || undefined,
});

/** What an answer of the service adds to a row; its empty members leave what the row holds. */
export const withAnswer = <Row extends MaterialRow>(row: Row, answer: MaterialRow | null | undefined): Row => ({
  ...row,
  ...Object.fromEntries(Object.entries(answer ?? {}).filter(([, value]) => !isEmpty(value))),
});

/** A row that was typed by hand with what the library knows of its material. What was typed stays. */
export const withLibrary = (row: MaterialRow, answer: MaterialRow | null | undefined, typedKeys: ReadonlySet<string>) =>
  withAnswer(
    withAnswer(row, answer),
    pickMembers(row, (key) => typedKeys.has(key)),
  );

/** Lays a business's figures over rows that were picked for it, but not over what was typed before or since. */
export const withFigures = (
  rows: readonly MaterialRow[],
  picked: readonly MaterialRow[],
  answers: readonly (MaterialRow | null)[],
  wasTyped: (row: MaterialRow, key: string) => boolean,
) =>
  rows.map((row) => {
    const isOfMaterial = (one: MaterialRow | null | undefined) => one?.supplierMaterial === row.supplierMaterial;
    const place = picked.findIndex((one) => isOfMaterial(one) && one.id === row.id && one.tempId === row.tempId);
    // One material can have several lines, which only their order tells apart.
    const answer = isOfMaterial(answers[place]) ? answers[place] : answers.find(isOfMaterial);
    if (!answer || place < 0) return row;
    const typed = Object.entries(row).filter(
      ([key, value]) => value !== picked[place][key] || (!isEmpty(value) && wasTyped(picked[place], key)),
    );
    return { ...withAnswer(row, answer), ...Object.fromEntries(typed), images: row.images };
  });

/** Whether nothing was filled in; a quantity of 0 is nothing. */
export const checkEmpty = (row: MaterialRow | null | undefined, ignoredKeys: readonly string[] = ['index']) =>
  !row || Object.entries(row).every(([key, value]) => !value || ignoredKeys.includes(key));

/** Whether the material's name holds the search text. */
export const filterMaterial = ({ materialName }: MaterialRow, keyword?: string) =>
  !keyword || Boolean(materialName?.includes(keyword));

/** Whether a `source` or `addSource` says that a material is beyond the budget. A missing one says nothing. */
export const isOutside = (source: MaterialRow['source']) => Boolean(source) && Number(source) !== 1;
