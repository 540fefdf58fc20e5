import type { MaterialRow } from '~/services/Material/material';
import { groupBy } from '~/utils/ArrayHelper';
import { isEmpty } from '~/utils/objects';

type Lines = readonly MaterialRow[];

const DOCUMENT_KEYS = ['orderId', 'contractId', 'applicationId'];

const differ = (one: unknown, other: unknown) => Boolean(one && other) && one !== other;

const materialOf = ({ supplierMaterial, tempId }: MaterialRow) => supplierMaterial ?? tempId;

/** By the id of a line, the ids of its material's other lines in the same list. */
export type Neighbours = ReadonlyMap<unknown, ReadonlySet<unknown>>;

export function findNeighbours(lists: readonly Lines[]): Neighbours {
  const neighbours = new Map<unknown, Set<unknown>>();
  for (const lines of lists) {
    for (const { data } of groupBy(lines, materialOf)) {
      const ids = data.length > 1 ? data.flatMap(({ id }) => id ?? []) : [];
      for (const id of ids) neighbours.set(id, new Set([...(neighbours.get(id) ?? []), ...ids]));
    }
  }
  return neighbours;
}

/**
 * A material is ticked in every list that holds it; only lines of different documents, or of one list, count apart.
 * Ids alone don't tell: a saved document has given its rows ids of its own.
 */
export const isSameLine = (one: MaterialRow, other: MaterialRow, neighbours?: Neighbours) =>
  materialOf(one) === materialOf(other) &&
  !(
    differ(one.id, other.id) &&
    (neighbours?.get(one.id)?.has(other.id) || DOCUMENT_KEYS.some((key) => differ(one[key], other[key])))
  );

/** The selection after a tap on a line. */
export function toggled(selection: Lines, line: MaterialRow, neighbours?: Neighbours): Lines {
  const same = selection.filter((one) => isSameLine(one, line, neighbours));
  if (!same.length) return [...selection, line];
  if (line.orderId && !same[0].orderId) {
    return selection.flatMap<MaterialRow>((one) =>
      one === same[0] ? ticked(line, one) : same.includes(one) ? [] : one,
    );
  }
  // Of several lines of the material, the one that was tapped goes.
  const own = same.filter((one) => !differ(one.id, line.id));
  return selection.filter((one) => !(own.length ? own : same).includes(one));
}

const OTHER_NAMES = Object.entries({ materialName: 'name', specification: 'specificationType', unit: 'unitName' });

/** A line as tables and documents know it: a few lists name a material by other members, and those rows would be dropped. */
export function asTableRow(line: MaterialRow): MaterialRow {
  const missing = OTHER_NAMES.filter(([key, other]) => isEmpty(line[key]) && !isEmpty(line[other]));
  return missing.length ? { ...line, ...Object.fromEntries(missing.map(([key, other]) => [key, line[other]])) } : line;
}

/** A line in place of an earlier one of its material: what only that one holds, as a typed quantity, stays. */
export const ticked = (line: MaterialRow, earlier?: MaterialRow): MaterialRow =>
  earlier ? { ...earlier, ...Object.fromEntries(Object.entries(line).filter(([, value]) => !isEmpty(value))) } : line;

/**
 * A line that is ticked again, as it was before. Of another document it brings what that one says. A document under which
 * it was unticked, and which the line doesn't name, it has left.
 */
export function tickedAgain(line: MaterialRow, earlier: MaterialRow, untickedUnder?: MaterialRow): MaterialRow {
  const left = DOCUMENT_KEYS.filter(
    (key) => earlier[key] && earlier[key] === untickedUnder?.[key] && earlier[key] !== line[key],
  );
  const isOfAnother = left.length > 0 || DOCUMENT_KEYS.some((key) => line[key] && line[key] !== earlier[key]);
  return isOfAnother
    ? ticked(line, { ...earlier, ...Object.fromEntries(left.map((key) => [key, undefined])) })
    : earlier;
}

/** The lines that a JSON text holds; none when it holds no list. */
export function readSelection(text: string | undefined): Lines {
  try {
    const lines = JSON.parse(text ?? '');
    return Array.isArray(lines) ? lines.filter(Boolean) : [];
  } catch {
    return [];
  }
}
