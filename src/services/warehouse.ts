import type { MaterialRow } from './material';

export const StockDirection = { In: 1, Out: 2 } as const;
export const StockInTypeEnum = { Receiving: 1, Return: 2, Direct: 3, Transfer: 4 } as const;
export const StockOutTypeEnum = { Receiving: 1, Transfer: 2, Wastage: 3, Return: 4 } as const;

export type StockItem = MaterialRow & {
  inCount?: number | string | null;
  outCount?: number | string | null;
  amount?: number | string | null;
  /** 0 when what is taken needn't come back. */
  isReturn?: number | string | null;
};

/** What goes into a warehouse or out of it. */
export interface StockDocument {
  id?: string;
  /** A `StockDirection`. */
  opType?: number | null;
  stockInType?: number | null;
  stockOutType?: number | null;
  /** The kind, as the service words it. */
  typeText?: string | null;
  stockName?: string | null;
  date?: string | null;
  operator?: string | null;
  /** The person who took it, and their team. */
  recipient?: string | null;
  recipientName?: string | null;
  usedPart?: string | null;
  receiveProjectName?: string | null;
  itemInfoVOList?: readonly StockItem[] | null;
  amount?: number | string | null;
  photos?: readonly string[] | null;
  remarks?: string | null;
}
