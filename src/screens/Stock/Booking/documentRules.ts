import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { fittedColumns } from '~/components/table/fittedColumns';
import ConstructionPartField from '~/screens/Diary/shared/ConstructionPartField';
import type { MaterialTableColumn } from '~/screens/Material/shared/columns';
import { type StockKind, savedRowsOf, stockDirections } from '~/screens/Stock/shared/kinds';
import type { StockDocument, StockItem } from '~/services/Stock/stock';
import type { PendingDocument } from '~/stores/Stock/StockDraft';
import type { StockOption } from '~/stores/Stock/WarehouseStore';
import { sumOf } from '~/utils/amounts';
import { formatDate } from '~/utils/date';
import { formatNumber } from '~/utils/number';
import { overlaid } from '~/utils/objects';
import ReceivingProjectField from './ReceivingProjectField';

const numeric = { keyboardType: 'numeric', placeholder: '请输入', isSurplusCount: true };

const rowColumns = ({ way, name }: StockKind): MaterialTableColumn[] => [
  {
    label: `${way.word}数量`,
    dataIndex: way.countKey,
    type: 'singleInput',
    required: true,
    width: 92,
    comConfig: numeric,
  },
  // In sight without scrolling: it decides what has to come back.
  ...(name === 'ReceivingOut' ? [{ label: '是否归还', dataIndex: 'isReturn', type: 'radioButton', width: 90 }] : []),
  { label: '单价', dataIndex: 'price', type: 'singleInput', width: 92, comConfig: { ...numeric, unit: '元' } },
  {
    label: '金额',
    dataIndex: 'amount',
    width: 104,
    align: 'flex-end',
    render: (amount) => formatNumber(amount),
  },
  { label: '备注', dataIndex: 'remark', type: 'textarea', comConfig: { maxNum: 20, placeholder: '请输入' } },
];

/** What the names of the materials and the margins of the form take of the screen. */
const BESIDE_COLUMNS = 150;

interface FieldsContext {
  screenWidth: number;
  projectId?: string;
  warehouses: readonly StockOption[];
  /** Opens the selection of materials. */
  onSelect: () => void;
}

export function stockFieldsOf(
  kind: StockKind,
  { screenWidth, projectId, warehouses, onSelect }: FieldsContext,
): FormFieldSchema[] {
  const { name, way } = kind;
  const isRequisition = name === 'ReceivingOut';
  const hasNotes = name !== 'TransferIn';
  const fields: (FormFieldSchema | false)[] = [
    way === stockDirections.in && {
      dataKey: 'stockId',
      label: '仓库名称',
      type: 'select',
      required: true,
      comConfig: { placeholder: '请选择', options: warehouses },
    },
    isRequisition && {
      dataKey: 'recipient',
      label: '领用人',
      type: 'singleInput',
      required: true,
      comConfig: { placeholder: '请输入' },
    },
    name === 'TransferOut' && {
      dataKey: 'receiveProjectInfo',
      label: '收货项目',
      component: ReceivingProjectField,
      required: true,
      comConfig: { placeholder: '请选择项目', projectId },
    },
    {
      dataKey: 'date',
      label: `${way.word}日期`,
      type: 'selectDate',
      required: true,
      comConfig: { placeholder: '请选择' },
    },
    {
      dataKey: 'itemList',
      label: '材料明细',
      type: 'selectStockMaterial',
      comConfig: { columns: fittedColumns(rowColumns(kind), screenWidth - BESIDE_COLUMNS), projectId, onSelect },
    },
    isRequisition && {
      dataKey: 'recipientName',
      label: '领用班组',
      type: 'singleInput',
      comConfig: { placeholder: '请输入' },
    },
    isRequisition && {
      dataKey: 'usedPart',
      label: '使用部位',
      component: ConstructionPartField,
      comConfig: { type: 'warehouse', projectId, placeholder: '请输入' },
    },
    hasNotes && { dataKey: 'photos', label: '单据照片', type: 'imagePicker' },
    hasNotes && {
      dataKey: 'remarks',
      label: '备注',
      type: 'textarea',
      comConfig: { placeholder: '请填写备注，如果没什么想说的，可以不填' },
    },
  ];
  return fields.flatMap((field) => (field ? { ...field, group: true } : []));
}

/** Until the list is there, and where it lacks the document's own warehouse, that one stands in it. */
export function withOwnWarehouse(options: readonly StockOption[] = [], { stockId, stockName }: PendingDocument) {
  if (!stockId || !stockName || options.some(({ value }) => value === stockId)) return options;
  return [{ value: stockId as string, label: String(stockName) }, ...options];
}

/** A saved document, or that of an approval, as its form holds it. */
export function toPendingDocument({ way }: StockKind, saved: StockDocument): PendingDocument {
  const { receiveProject: projectId, receiveProjectName: projectName } = saved;
  return {
    ...overlaid(projectId ? { receiveProjectInfo: { projectId, projectName } } : {}, saved),
    itemList: savedRowsOf(way, saved.itemList?.length ? { itemList: saved.itemList } : saved),
    date: formatDate(saved.date) || undefined,
    photos: saved.photos?.filter(Boolean).map((url, index) => ({ url, name: `图片${index + 1}.png` })),
  };
}

export function faultOfRows({ way }: StockKind, rows: readonly StockItem[] | undefined) {
  if (!rows?.length) return '请选择材料';
  if (rows.some((row) => !(Number(row[way.countKey]) > 0))) return `请填写完整${way.word}数量`;
}

/** What is posted of the form's values. */
export function toStockBody(
  { name }: StockKind,
  values: FormValues,
  warehouses: readonly StockOption[],
  saved: PendingDocument,
) {
  const { stockId, photos, receiveProjectInfo: to } = values;
  const rows: StockItem[] = values.itemList;
  return {
    ...values,
    id: saved.id,
    amount: sumOf(rows, 'amount'),
    photos: photos?.length ? photos.map(({ url }: { url: string }) => url) : undefined,
    ...(stockId && { stockName: warehouses.find(({ value }) => value === stockId)?.label ?? saved.stockName }),
    ...(to && { receiveProject: to.projectId, receiveProjectName: to.projectName }),
    ...(name === 'DirectIn' && { itemInfoList: rows.map((row) => ({ ...row, count: row.inCount })) }),
  };
}
