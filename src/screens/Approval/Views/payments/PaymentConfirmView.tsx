import { useState } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RetryLine } from '~/components/states/RetryLine';
import { useStores } from '~/stores/useStores';
import { formatDate } from '~/utils/date';
import { formatNumber } from '~/utils/number';
import { CardDialog, InfoRow, Lines } from '../parts/blocks';
import { amountColumn, CellLink, column, countedTitle, fixedColumn } from '../parts/columns';
import { type List, listOf, type Scalar, textOf } from '../parts/values';

interface PaymentConfirmValues {
  confirmPayment?: { list?: List<object> } | null;
}

/** The payments that one approval confirms. */
export default function PaymentConfirmView({ inputData }: { inputData: PaymentConfirmValues }) {
  const [chosen, setChosen] = useState<{ id: string }>();
  const rows = listOf(inputData.confirmPayment?.list);
  const columns = [
    fixedColumn(countedTitle('收款方名称', rows.length), 'supplierName'),
    amountColumn('本次确认支付', 'confirmAmount'),
    column('用款内容', 'paymentContent', 140),
    column('合同名称', 'contractName', 160),
    column('项目名称', 'projectName', 160),
    column('申请日期', 'applyTime', 110, { render: (time) => textOf(formatDate(time)) }),
    column('操作', 'id', 140, {
      render: (id) => <CellLink text="查看付款确认历史" onPress={() => setChosen({ id })} />,
    }),
  ];
  return (
    <>
      <Lines hasEmpty columns={columns} rows={rows} />
      {chosen && (
        <ConfirmHistoryModal visible id={chosen.id} title="付款确认历史" onClose={() => setChosen(undefined)} />
      )}
    </>
  );
}

const historyColumns = [
  column('付款确认时间', 'confirmDate', 120),
  amountColumn('付款确认金额', 'confirmAmount'),
  column('确认人', 'confirmer', 80),
];

const yuan = (amount: Scalar) => `${formatNumber(amount ?? 0)}元`;

function ConfirmHistoryModal({ id, ...dialog }: { visible: boolean; id: string; title: string; onClose: () => void }) {
  const { paymentRequestStore } = useStores();
  const { data, isLoaded, loading, reload } = useLoaded(() => paymentRequestStore.getConfirmHistory(id), id);
  return (
    <CardDialog {...dialog}>
      {isLoaded ? (
        <>
          <InfoRow label="本期申请支付" value={yuan(data?.curr?.applyAmount)} />
          <InfoRow label="本期已支付" value={yuan(data?.curr?.actualPaidAmount)} />
          <InfoRow label="本期未支付" value={yuan(data?.curr?.unpaidAmount)} />
          <Lines columns={historyColumns} rows={data?.list} />
        </>
      ) : (
        <RetryLine loading={loading} onRetry={reload} />
      )}
    </CardDialog>
  );
}
