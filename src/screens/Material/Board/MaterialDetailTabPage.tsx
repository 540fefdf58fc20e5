import { useMemo } from 'react';
import { RefreshControl, ScrollView, StyleSheet, View } from 'react-native';
import { useHasBeen } from '~/components/hooks/useHasBeen';
import type { Loaded } from '~/components/hooks/useLoaded';
import { useShownAgain } from '~/components/hooks/useShownAgain';
import { Row } from '~/components/layout/Row';
import { PagedListView } from '~/components/lists/PagedListView';
import type { TableColumn } from '~/components/table/tableProps';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { MaterialRow } from '~/services/Material/material';
import { type BoardMaterialDetail, PageTypeEnum } from '~/services/Material/materialBoard';
import { useStores } from '~/stores/useStores';
import { spaces } from '~/theme/sizes';
import { Toast } from '~/utils/feedback';
import { formatNumber } from '~/utils/number';
import { quietly } from '~/utils/quietly';
import { NameNoteCell, StackedColumnTitle, StackedPriceCell, tableLook } from './cells';

type Column = TableColumn<MaterialRow>;

const text = (title: string, dataIndex: string, align: Column['align']): Column => ({
  title,
  dataIndex,
  flex: 1,
  align,
  render: (value) => value || '-',
});

const named = (title: string, dataIndex: string, ...noteKeys: string[]): Column => ({
  title,
  dataIndex,
  flex: 1,
  align: 'flex-start',
  render: (name, row) => <NameNoteCell name={name} note={noteKeys.map((key) => row[key] ?? '').join(' ')} />,
});

const quantity = (title: string, dataIndex: string): Column => ({
  title,
  dataIndex,
  width: 96,
  align: 'flex-end',
  render: (count, row) => `${count ?? '-'} ${row.unitName || row.unit || ''}`,
});

const prices = (word: string, unitKey: string, totalKey: string): Column => ({
  title: () => <StackedColumnTitle topTitle={`${word}单价`} bottomTitle={`${word}总价`} />,
  width: 116,
  align: 'flex-end',
  render: (_, row) => <StackedPriceCell top={row[unitKey]} bottom={row[totalKey]} />,
});

type Open = (row: MaterialRow, detail: BoardMaterialDetail, projectId: string | undefined) => void;

const lists: Record<number, { columns: Column[]; open: Open }> = {
  [PageTypeEnum.Request]: {
    columns: [
      text('申请日期', 'arrivalDate', 'flex-start'),
      quantity('申请量', 'applyCount'),
      text('申请人', 'applyUserName', 'flex-end'),
    ],
    open: ({ processId }) =>
      processId ? navigate('ApprovalDetail', { processId: processId as string }) : Toast.show('这条申请没有审批记录'),
  },
  [PageTypeEnum.Contract]: {
    columns: [
      named('合同名称', 'contractName', 'modifierName', 'signDate'),
      quantity('合同量', 'quantity'),
      prices('合同', 'unitPriceTax', 'totalPriceTax'),
    ],
    open: ({ contractId }) => navigate('ContractDetail', { id: contractId as string }),
  },
  [PageTypeEnum.Goods]: {
    columns: [
      text('收货日期', 'signTime', 'flex-start'),
      quantity('收货量', 'receiptCount'),
      text('收货人', 'signer', 'flex-end'),
    ],
    open: (row, { materialName, specification }, projectId) =>
      navigate('AllMaterialDetail', { record: { ...row, materialName, specification }, projectId }),
  },
  [PageTypeEnum.Settlement]: {
    columns: [
      named('结算人', 'settlementPerson', 'settlementDay'),
      quantity('结算量', 'receiptCount'),
      prices('结算', 'price', 'totalPrice'),
    ],
    open: () => Toast.show('请在电脑上查看'),
  },
};

interface MaterialDetailTabPageProps {
  pageType: number;
  supplierMaterial?: string | null;
  projectId?: string;
  detail: BoardMaterialDetail;
  isActive: boolean;
  /** Of the detail: it is pulled down with each list. */
  load: Loaded;
}

/** The figures of a material, or one kind of the documents behind them. */
export function MaterialDetailTabPage({
  pageType,
  supplierMaterial,
  projectId,
  detail,
  isActive,
  load,
}: MaterialDetailTabPageProps) {
  const { materialsBoardStore } = useStores();
  const store = useMemo(
    () => materialsBoardStore.getMaterialDetailPageStore(pageType, supplierMaterial),
    [materialsBoardStore, pageType, supplierMaterial],
  );
  // A receipt may have been edited or deleted from here.
  useShownAgain(() => store && isActive && pageType === PageTypeEnum.Goods && quietly(store.refreshList()));
  if (!useHasBeen(isActive)) return null;
  if (!store) return <MaterialDataGrid detail={detail} load={load} />;
  const { columns, open } = lists[pageType];
  return (
    <PagedListView
      {...tableLook}
      store={store}
      params={{ projectId }}
      columns={columns}
      rowKey={(_, index) => index}
      onRefresh={load.reload}
      onRow={(row) => ({ onPress: () => open(row, detail, projectId) })}
    />
  );
}

function MaterialDataGrid({ detail, load }: Pick<MaterialDetailTabPageProps, 'detail' | 'load'>) {
  const count = (figure: unknown) => `${figure ?? 0}${detail.unit ?? ''}`;
  const price = (figure: unknown) => formatNumber(figure) || '-';
  const rows = [
    ['预算量', count(detail.budgetCount)],
    ['申请量', count(detail.applyCount)],
    ['合同量', count(detail.contractCount)],
    ['收货量', count(detail.sumReceiptCount)],
    ['结算量', count(detail.sumSettlementCount)],
    ['预算单价', price(detail.budgetUnitPrice)],
    ['结算单价', price(detail.settlementPrice)],
    ['预算总价', price(detail.budgetPrice)],
    ['结算总价', price(detail.sumTotalPrice)],
  ];
  return (
    <ScrollView refreshControl={<RefreshControl refreshing={load.loading === 1} onRefresh={load.reload} />}>
      <View style={styles.grid}>
        {rows.map(([title, value]) => (
          <Row key={title} style={styles.row}>
            <Text gray style={styles.title}>
              {title}
            </Text>
            <Text style={styles.value}>{value}</Text>
          </Row>
        ))}
      </View>
    </ScrollView>
  );
}

const borderColor = '#DDD';

const styles = StyleSheet.create({
  grid: { margin: spaces.edge, borderWidth: 1, borderBottomWidth: 0, borderColor },
  row: { borderBottomWidth: 1, borderColor },
  title: { width: 110, padding: spaces.edge, borderRightWidth: 1, borderColor },
  value: { flex: 1, padding: spaces.edge, textAlign: 'right' },
});
