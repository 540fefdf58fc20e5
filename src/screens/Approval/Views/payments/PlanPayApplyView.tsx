import { navigate } from '~/navigation/navigate';
import { amountColor, dangerColor, linkColor } from '~/theme/colors';
import { decimal } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { Lines } from '../parts/blocks';
import { CellText, column, countedTitle, figureColumn, fixedColumn } from '../parts/columns';
import { type Fields, type List, listOf, type Scalar, textOf } from '../parts/values';

type PlanItem = Fields<'supplierName' | 'planAmount' | 'contractBalanceAmount'> & { id: string };

interface PaymentPlanRecord extends Fields<'accumulatePlanAmount' | 'contractUnpaidAmount'> {
  itemList?: List<PlanItem>;
}

/** What is planned for each supplier, against what its contracts still owe. */
export default function PlanPayApplyView({ data }: { data: PaymentPlanRecord }) {
  const rows = listOf(data.itemList);
  const columns = [
    fixedColumn(countedTitle('供应商名称', rows.length), 'supplierName', 158),
    figureColumn(titleOver('排款金额', data.accumulatePlanAmount), 'planAmount', 135, {
      render: (amount, row: PlanItem) => (
        <CellText color={decimal(amount).gt(decimal(row.contractBalanceAmount)) ? dangerColor : amountColor}>
          {formatNumber(amount) || 0}
        </CellText>
      ),
    }),
    column(titleOver('合同应付额', data.contractUnpaidAmount), 'contractBalanceAmount', 125, {
      align: 'center',
      render: (amount) => formatNumber(amount),
    }),
  ];
  return <Lines columns={columns} rows={rows} onRow={({ id }: PlanItem) => ({ onPress: () => openItem(id) })} />;
}

const openItem = (itemId: string) =>
  navigate('PaymentPlanItemDetail', { itemId, pageName: '排款详情', isEditable: false });

const titleOver = (title: string, total: Scalar) => () => (
  <>
    <CellText bold>{title}</CellText>
    <CellText color={linkColor}>{textOf(total)}</CellText>
  </>
);
