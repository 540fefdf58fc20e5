import { StyleSheet } from 'react-native';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import { type StockKind, stockDirections } from '~/screens/Stock/shared/kinds';
import type { StockColumn } from '~/screens/Stock/shared/StockMaterialTable';
import { type StockDocument, StockInTypeEnum, type StockItem } from '~/services/Stock/stock';
import { primaryColor } from '~/theme/colors';

/** The lines of "详细信息". */
export function factsOf(saved: StockDocument, isIn: boolean) {
  const facts: [string, string | null | undefined][] = [
    ['经办人', saved.operator],
    [isIn ? '入库类型' : '出库类型', saved.typeText],
  ];
  if (isIn)
    return Number(saved.type) === StockInTypeEnum.Receiving ? facts.concat([['失败原因', saved.failureTip]]) : facts;
  facts.push(
    ['领用人', saved.recipient],
    ['领用班组', saved.recipientName],
    ['使用部位', saved.usedPart],
    ['收货项目', saved.receiveProjectName],
  );
  return facts.filter(([, value]) => value);
}

function ReceiptLink({ row: { receiptId, receiptName, version } }: { row: StockItem }) {
  if (!receiptId) return null;
  const open = () =>
    version === 'V2'
      ? navigate('MaterialReceiveDetail', { receiptOrderId: receiptId })
      : navigate('ReceiveMaterial', { detailId: receiptId, fromType: 'detail' });
  return (
    <Text style={styles.link} onPress={open}>
      {receiptName}
    </Text>
  );
}

const price: StockColumn = { label: '单价', dataIndex: 'price', width: 62, align: 'flex-end' };
const inColumns: StockColumn[] = [
  { label: '入库数量', dataIndex: 'inCount', type: 'numeric', width: 72, align: 'flex-end' },
  price,
  { label: '金额', dataIndex: 'amount', width: 102, format: 'price' },
  { label: '备注', dataIndex: 'remark' },
  { label: '收料单名称', dataIndex: 'receiptName', render: (_, row) => <ReceiptLink row={row as StockItem} /> },
];
const outColumns: StockColumn[] = [
  { label: '出库数量', dataIndex: 'outCount', type: 'numeric', width: 72, align: 'flex-end' },
  price,
  { label: '金额', dataIndex: 'amount', width: 102, format: 'price' },
  { label: '备注', dataIndex: 'remark', width: 70 },
];
const requisitionColumns = [
  ...outColumns,
  { label: '是否归还', dataIndex: 'isReturn', type: 'radioButton', width: 70 },
];

export function columnsOf({ way, name }: StockKind) {
  if (way === stockDirections.in) return inColumns;
  return name === 'ReceivingOut' ? requisitionColumns : outColumns;
}

const styles = StyleSheet.create({ link: { fontSize: 14, color: primaryColor } });
