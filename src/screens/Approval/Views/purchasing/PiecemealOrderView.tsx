import { StyleSheet } from 'react-native';
import { useLoaded } from '~/components/hooks/useLoaded';
import { TableBox } from '~/components/layout/Frames';
import { LabelValueRow } from '~/components/layout/LabelValueRow';
import { DataTable } from '~/components/table/DataTable';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { ExceedQuantityCell } from '~/screens/Material/shared/ExceedQuantityCell';
import { MaterialCountTitle } from '~/screens/Material/shared/MaterialCountTitle';
import { MaterialNameCell } from '~/screens/Material/shared/MaterialNameCell';
import { TitledSectionText } from '~/screens/Procurement/CallMaterial/shared/blocks';
import type { MaterialRow } from '~/services/Material/material';
import { useStores } from '~/stores/useStores';
import { dangerColor, grayTextColor } from '~/theme/colors';
import { CompareNum, sumOf } from '~/utils/amounts';
import type { UploadedFile } from '~/utils/files';
import { formatNumber } from '~/utils/number';
import { Band, Inset } from '../parts/blocks';
import { figureColumn } from '../parts/columns';
import { type Fields, joined, type List, listOf, textOf } from '../parts/values';

type PiecemealLine = MaterialRow & Fields<'procurementPrice'>;

interface PiecemealOrderRecord
  extends Fields<'supplierName' | 'contactUser' | 'arrivalDate' | 'settlementMethodText' | 'remark'> {
  projectId?: string | null;
  items?: List<PiecemealLine>;
}

const yuanColumn = (title: string, dataIndex: string) =>
  figureColumn(title, dataIndex, 76, { render: (amount) => <ExceedQuantityCell count={amount} unit="元" /> });

function excessOf({ count, applyCount }: PiecemealLine) {
  const excess = CompareNum(count, applyCount);
  return excess && excess > 0 ? excess : undefined;
}

/** A small purchase. */
export default function PiecemealOrderView({ data }: { data: PiecemealOrderRecord }) {
  const { procurement } = useStores();
  const { data: origin } = useLoaded(() => procurement.getMaterialOrigin(data.projectId), data.projectId);
  const lines = listOf(data.items);
  const columns: TableColumn[] = [
    {
      title: () => <MaterialCountTitle count={lines.length} />,
      dataIndex: 'materialName',
      render: (_, line) => (
        <MaterialNameCell
          data={line}
          materialOrigin={origin}
          imgList={listOf<UploadedFile>(line.materialFile).map(({ url }) => url)}
          hasTag={textOf(line.origin) === '2'}
        />
      ),
    },
    figureColumn('数量', 'count', 76, {
      render: (count, line) => <ExceedQuantityCell count={count} record={line} differCount={excessOf(line)} />,
    }),
    yuanColumn('单价', 'price'),
    yuanColumn('小计', 'procurementPrice'),
  ];
  return (
    <>
      <LabelValueRow item={{ label: '供应商', value: joined([data.contactUser, data.supplierName], '-') }} />
      {data.arrivalDate ? <LabelValueRow item={{ label: '进场时间', value: textOf(data.arrivalDate) }} /> : null}
      {data.settlementMethodText ? (
        <LabelValueRow item={{ label: '结算方式', value: textOf(data.settlementMethodText) }} />
      ) : null}
      <Band />
      {lines.length > 0 && (
        <>
          <Inset>
            <TitledSectionText title="材料明细" />
            <TableBox>
              <DataTable columns={columns} dataSource={lines} />
            </TableBox>
            <Text style={styles.total}>
              {`合计：${lines.length}种材料；`}
              <Text style={styles.sum}>{formatNumber(sumOf(lines, 'procurementPrice'))}</Text>元
            </Text>
          </Inset>
          <Band isApart />
        </>
      )}
      <Inset>
        <TitledSectionText title="采购备注" />
        <Text style={styles.remark}>{textOf(data.remark) || '无'}</Text>
      </Inset>
    </>
  );
}

const styles = StyleSheet.create({
  total: { paddingTop: 12, fontSize: 14, textAlign: 'right' },
  sum: { fontSize: 18, color: dangerColor },
  remark: { paddingBottom: 12, fontSize: 15, color: grayTextColor },
});
