import type { MaterialRow } from '~/services/Material/material';
import { calcTotal } from '~/utils/amounts';
import { checkEmpty } from '../rows';

export interface EditableRowOptions {
  /** How many places there are at least. */
  defaultLen?: number;
  maxLen?: number;
  /** Keeps an empty place after the last row. */
  autoAdd?: boolean;
  /** Keeps each row's total equal to quantity by price, and by further members. */
  autoCalc?: boolean;
  calcTotalKeys?: readonly string[];
  /** What a new row begins with. */
  initialData?: MaterialRow;
  /** Changes every list before it is handed on. */
  dealValue?: (rows: MaterialRow[]) => MaterialRow[];
}

interface Settings extends EditableRowOptions {
  priceKey: string;
  countKey: string;
  totalKey: string;
  isEdit?: boolean;
}

const blanks: MaterialRow[] = [];

/** Always the same record for a place, so that nothing is drawn again for it. */
function blankAt(index: number) {
  blanks[index] ??= { index };
  return blanks[index];
}

/** The places of a table in which rows are filled in, some of them still empty; `write` gets each new list of rows. */
export class EditableRowList {
  /** The rows, each with its place. */
  readonly rows: readonly MaterialRow[];
  /** What every place shows. */
  readonly list: readonly MaterialRow[];
  private readonly factors: readonly string[];

  constructor(
    value: readonly MaterialRow[] | null | undefined,
    private readonly settings: Settings,
    private readonly write: (rows: MaterialRow[]) => void,
  ) {
    const { defaultLen = 5, maxLen = Number.POSITIVE_INFINITY, autoAdd = true, isEdit = true } = settings;
    this.factors = [settings.countKey, settings.priceKey, ...(settings.calcTotalKeys ?? [])];
    this.rows = placed(value ?? []);
    const wanted = Math.max(defaultLen, this.rows.length + (isEdit && autoAdd ? 1 : 0));
    const lastPlace = Math.max(-1, ...this.rows.map(placeOf));
    const length = Math.max(Math.min(wanted, maxLen), lastPlace + 1);
    this.list = Array.from({ length }, (_, index) => this.find(index) ?? blankAt(index));
  }

  /** Lays these members over the row in that place, or begins one there. */
  onChange(fields: MaterialRow, index: number) {
    const row = this.find(index);
    const changed = { ...(row ?? { ...this.settings.initialData, index }), ...fields };
    const isPriced = this.settings.autoCalc !== false && this.factors.some((key) => key in fields);
    const next = isPriced ? this.withTotal(changed) : changed;
    this.hand(row ? this.rows.map((one) => (one === row ? next : one)) : [...this.rows, next]);
  }

  onChangeField(key: string, value: unknown, index: number) {
    this.onChange({ [key]: value }, index);
  }

  onDelete(_row: MaterialRow, index: number) {
    this.hand(this.rows.filter((one) => one.index !== index).map((one) => moved(one, index, -1)));
  }

  onSelect(rows: readonly MaterialRow[]) {
    this.hand(rows.map((row, index) => this.withTotal({ ...row, index })));
  }

  /** Opens an empty place after that one. */
  onAdd(afterIndex: number) {
    this.hand(this.rows.map((one) => moved(one, afterIndex, 1)));
  }

  private find(index: number) {
    return this.rows.find((one) => one.index === index);
  }

  private hand(rows: MaterialRow[]) {
    const filled = rows.filter((row) => !checkEmpty(row));
    this.write(this.settings.dealValue?.(filled) ?? filled);
  }

  /** To five decimals; none while a factor is missing. An emptied one counts as 0. */
  private withTotal(row: MaterialRow): MaterialRow {
    const isKnown = this.factors.every((key) => row[key] !== undefined && row[key] !== null);
    const total = isKnown ? calcTotal(row, this.factors) : undefined;
    return { ...row, [this.settings.totalKey]: total && Math.round(total * 100_000) / 100_000 };
  }
}

const placeOf = ({ index }: MaterialRow) => index as number;

const moved = (row: MaterialRow, after: number, by: number) =>
  placeOf(row) > after ? { ...row, index: placeOf(row) + by } : row;

/** A row that doesn't say its place is in that which it has in the list, as all are if two claim the same. */
function placed(rows: readonly MaterialRow[]) {
  const isClear = new Set(rows.map((row, at) => row.index ?? at)).size === rows.length;
  return rows.map((row, at) =>
    row.index === at || (isClear && row.index !== undefined) ? row : { ...row, index: at },
  );
}
