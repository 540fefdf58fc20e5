import { CardDialog, Lines } from '../parts/blocks';
import { column, figureColumn } from '../parts/columns';
import type { Fields, List } from '../parts/values';

/** `amount` is what was entered, `amount2` what the lease line adds up. */
export type AdditionalCost = Fields<'date' | 'type' | 'amount' | 'amount2' | 'remark'>;

interface AdditionalCostsDialogProps {
  visible: boolean;
  content?: string;
  dataSource?: List<AdditionalCost>;
  onClose: () => void;
}

const columns = [
  column('日期', 'date', 100),
  column('类型', 'type', 56, { render: (type) => (type === -1 ? '减扣' : '增加') }),
  figureColumn('金额', 'amount', 76),
  column('费用说明', 'remark', 100, { ellipsis: false }),
];

export const AdditionalCostsDialog = ({ content = '额外费用', dataSource, ...dialog }: AdditionalCostsDialogProps) => (
  <CardDialog {...dialog} title={content}>
    <Lines zebra columns={columns} rows={dataSource} />
  </CardDialog>
);
