import type { StockFormRoute, StockName, StockResultRoute } from '~/screens/Stock/Booking/routes';
import type { StockDocument, StockItem } from '~/services/Stock/stock';
import { firstFilled } from '~/utils/objects';

export const stockDirections = {
  in: {
    word: '入库',
    store: 'inWarehouseStore',
    opType: 1,
    typeKey: 'stockInType',
    countKey: 'inCount',
    records: 'InWarehouseManage',
    search: 'InWarehouseManageSearch',
    detail: 'InWarehouseDetail',
  },
  out: {
    word: '出库',
    store: 'outWarehouseStore',
    opType: 2,
    typeKey: 'stockOutType',
    countKey: 'outCount',
    records: 'OutWarehouseManage',
    search: 'OutWarehouseManageSearch',
    detail: 'OutWarehouseDetail',
  },
} as const;

export type StockWay = (typeof stockDirections)['in' | 'out'];

export interface StockKind {
  /** What the names of its routes begin with. */
  name: StockName;
  way: StockWay;
  type: number;
  title: string;
  desc: string;
  form: StockFormRoute;
  result: StockResultRoute;
}

const { in: into, out } = stockDirections;

/** In the order in which the choosers offer them. */
const stockKinds: readonly StockKind[] = [
  {
    name: 'ReceivingIn',
    way: into,
    type: 1,
    title: '收料单入库',
    desc: '根据收料单进行入库',
    form: 'ReceivingInWarehouseCreate',
    result: 'ReceivingInWarehouseResult',
  },
  {
    name: 'DirectIn',
    way: into,
    type: 3,
    title: '直接入库',
    desc: '直接进行材料的录入入库',
    form: 'DirectInWarehouseCreate',
    result: 'DirectInWarehouseResult',
  },
  {
    name: 'ReturnIn',
    way: into,
    type: 2,
    title: '退还入库',
    desc: '领用人来退还材料进行入库',
    form: 'ReturnInWarehouseCreate',
    result: 'ReturnInWarehouseResult',
  },
  {
    name: 'TransferIn',
    way: into,
    type: 4,
    title: '调拨入库',
    desc: '其他项目调拨出库的材料进行入库',
    form: 'TransferInWarehouseCreate',
    result: 'TransferInWarehouseResult',
  },
  {
    name: 'ReceivingOut',
    way: out,
    type: 1,
    title: '领用出库',
    desc: '选择仓库中的材料进行领用',
    form: 'ReceivingOutWarehouseCreate',
    result: 'ReceivingOutWarehouseResult',
  },
  {
    name: 'TransferOut',
    way: out,
    type: 2,
    title: '调拨出库',
    desc: '选择材料调拨到其他项目出库',
    form: 'TransferOutWarehouseCreate',
    result: 'TransferOutWarehouseResult',
  },
  {
    name: 'WastageOut',
    way: out,
    type: 3,
    title: '损耗出库',
    desc: '选择材料损耗出库',
    form: 'OutWastageCreate',
    result: 'TransferOutWarehouseResult',
  },
  {
    name: 'ReturnOut',
    way: out,
    type: 4,
    title: '退货出库',
    desc: '选择材料退货出库',
    form: 'ReturnOutWarehouseCreate',
    result: 'TransferOutWarehouseResult',
  },
];

export const kindsOfWay = (way: StockWay) => stockKinds.filter((kind) => kind.way === way);

export const kindOfRoute = (routeName: string) =>
  stockKinds.find(({ name, form }) => routeName.startsWith(name) || routeName === form) as StockKind;

export function kindOfDocument(way: StockWay, { type }: StockDocument) {
  const kinds = kindsOfWay(way);
  return kinds.find((kind) => kind.type === Number(type)) ?? kinds[way === into ? 0 : 3];
}

export const selectionRouteOf = ({ name }: StockKind) => `${name}WarehouseSelectMaterial` as const;

/** A saved document gives its quantities as `count`, and its rows under one of three names. */
export function savedRowsOf({ countKey }: StockWay, saved: StockDocument): StockItem[] {
  const { itemInfoVOList, itemInfoList, itemList } = saved;
  const named = countKey === 'outCount' ? [itemInfoList, itemInfoVOList] : [itemInfoVOList, itemInfoList];
  return firstFilled(...named, itemList).map((row) => ({ ...row, [countKey]: row[countKey] ?? row.count }));
}
