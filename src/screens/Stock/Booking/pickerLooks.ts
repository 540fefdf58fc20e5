import type { StockKind } from '~/screens/Stock/shared/kinds';
import {
  plainColumn,
  quantityColumn,
  type StockListColumn,
  startsMonth,
  stockCountColumns,
} from '~/screens/Stock/shared/stockLists';
import type { StockItem, StockProject } from '~/services/Stock/stock';
import { formatDate } from '~/utils/date';
import type { StockName } from './routes';

export interface PickerLook {
  /** The columns after the material: of the rows to tick, and of the cart. */
  offered: StockListColumn[];
  cart: StockListColumn;
  /** The heading above a row that begins a group. `senders` are the projects that have transferred something. */
  bandOf?: (rows: readonly StockItem[], index: number, senders?: readonly StockProject[] | null) => string | undefined;
}

const only = (column: StockListColumn) => ({ offered: [column], cart: column });
const unitOnly = only(plainColumn('单位', 'unit'));
const inStock = { offered: stockCountColumns(), cart: quantityColumn('库存数量', 'count') };

const selections: Record<StockName, PickerLook> = {
  ReceivingIn: {
    ...only(quantityColumn('收料数量', 'count')),
    bandOf: (rows, index) => (startsMonth(rows, index) ? String(formatDate(rows[index].date) ?? '') : undefined),
  },
  DirectIn: unitOnly,
  ReturnIn: {
    offered: [
      quantityColumn('待归还数量', 'toReturnCount', 110),
      plainColumn('领用人', 'recipient', 90),
      plainColumn('归属仓库', 'stockName', 110),
    ],
    cart: quantityColumn('待归还数量', 'toReturnCount'),
  },
  TransferIn: {
    offered: [quantityColumn('入库数量', 'remainCount')],
    cart: quantityColumn('调拨数量', 'remainCount'),
    bandOf(rows, index, senders) {
      const { projectId } = rows[index];
      if (index > 0 && rows[index - 1].projectId === projectId) return;
      const from = senders?.find((one) => one.projectId === projectId);
      return from?.projectName ? `来自${from.projectName} (${from.count ?? 0})` : '';
    },
  },
  ReceivingOut: { ...inStock, offered: stockCountColumns(true) },
  TransferOut: inStock,
  WastageOut: inStock,
  ReturnOut: inStock,
};

const searches: Record<StockName, PickerLook> = {
  ...selections,
  ReceivingIn: unitOnly,
  TransferIn: { ...selections.TransferIn, offered: [quantityColumn('收料数量', 'remainCount')] },
  ReceivingOut: unitOnly,
};

export const selectionLookOf = ({ name }: StockKind) => selections[name];
export const searchLookOf = ({ name }: StockKind) => searches[name];
