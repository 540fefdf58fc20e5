import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import { StyleSheet, View } from 'react-native';
import { SectionGap } from '~/components/layout/Dividers';
import { ImageUploader } from '~/components/media/ImageUploader';
import { Text } from '~/components/text/Text';
import { savedRowsOf, stockDirections } from '~/screens/Stock/shared/kinds';
import { type StockColumn, StockMaterialTable } from '~/screens/Stock/shared/StockMaterialTable';
import { StockDirection, type StockDocument, StockOutTypeEnum } from '~/services/Stock/stock';
import { grayTextColor } from '~/theme/colors';
import { formatDate } from '~/utils/date';
import { formatNumber } from '~/utils/number';
import { Heading, InfoRow, Inset } from '../parts/blocks';
import { InfoRows, type Item } from '../parts/Items';
import { joined, listOf, textOf, withUnit } from '../parts/values';

const wayOf = ({ opType }: StockDocument) => stockDirections[opType === StockDirection.In ? 'in' : 'out'];

function columnsOf(document: StockDocument): StockColumn[] {
  const { countKey } = wayOf(document);
  return [
    {
      label: countKey === 'inCount' ? '入库数量' : '出库数量',
      dataIndex: countKey,
      type: 'numeric',
      align: 'flex-end',
      width: 76,
    },
    { label: '单价', dataIndex: 'price', width: 64, format: 'price' },
    { label: '金额', dataIndex: 'amount', width: 76, format: 'price' },
    { label: '备注', dataIndex: 'remark' },
    ...(document.stockOutType === StockOutTypeEnum.Receiving
      ? [{ label: '是否归还', dataIndex: 'isReturn', type: 'radioButton', width: 70 }]
      : []),
  ];
}

/** What went into a warehouse or out of it. */
export default function StockDocumentView({ data }: { data: StockDocument }) {
  const isOut = data.opType === StockDirection.Out;
  const details: Item[] = [
    ['经办人', data.operator],
    [data.opType === StockDirection.In ? '入库类型' : '出库类型', data.typeText],
    ['领用人', isOut && data.recipient],
    ['领用班组', isOut && data.recipientName],
    ['使用部位', isOut && data.usedPart],
    ['收货项目', isOut && data.receiveProjectName],
  ];
  const photos = listOf(data.photos).map((url) => ({ name: url, url }));
  return (
    <>
      <Inset>
        <Text style={styles.title}>
          {joined([withUnit(data.operator || (isOut && data.recipient), '的'), data.typeText, '单'])}
        </Text>
      </Inset>
      <InfoRow label={textOf(data.stockName)} value={formatDate(data.date)} hasLine={false} />
      <SectionGap />
      <Heading title="材料明细" />
      <Inset>
        <StockMaterialTable
          value={listOf(savedRowsOf(wayOf(data), data))}
          total={formatNumber(data.amount, undefined, '-')}
          columns={columnsOf(data)}
          containerStyle={styles.table}
        />
      </Inset>
      <SectionGap style={styles.gap} />
      <Heading title="详细信息" />
      <InfoRows items={details.filter(([, value]) => value)} />
      <Inset>
        {photos.length > 0 && <ImageUploader preview label="单据照片" labelStyle={styles.label} value={photos} />}
        {data.remarks ? (
          <>
            <View style={styles.remark}>
              <NotebookPen size={16} color={grayTextColor} />
              <Text style={styles.label}>备注</Text>
            </View>
            <Text style={styles.remarkText}>{textOf(data.remarks)}</Text>
          </>
        ) : null}
      </Inset>
    </>
  );
}

const styles = StyleSheet.create({
  title: { fontSize: 17, fontWeight: 'bold' },
  table: { marginTop: 0 },
  gap: { marginTop: 12 },
  label: { fontSize: 15, color: grayTextColor },
  remark: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingTop: 12 },
  remarkText: { paddingTop: 8, paddingBottom: 12, fontSize: 15, lineHeight: 21 },
});
