import type { TableColumn } from '~/components/table/tableProps';
import { push } from '~/navigation/navigate';
import { TitleWithCount } from '~/screens/Supervision/shared/TitleWithCount';
import type { PaymentException } from '~/services/Supervision/exception';
import { formatThousandNumber } from '~/utils/number';
import { LinesCell, TwoLineTitle } from '../cells';
import type { ExceptionColumns, ExceptionContext } from '../ExceptionTable';

export type PaymentColumns = ExceptionColumns<PaymentException>;
type Target = Pick<PaymentException, 'source'> & { id?: string | null };

const NAME_LENGTH = 7;

/** A long name is cut, so that "付款单" stays in view. */
const shortOrderName = ({ supplierName }: PaymentException) => `${(supplierName ?? '').slice(0, NAME_LENGTH)}...付款单`;

const paidBy = ({ operator, payDate }: PaymentException) => [operator, payDate].filter(Boolean).join(' ');

interface OrderColumn {
  /** Without one, what the other columns leave. */
  width?: number;
  /** Shortens the name to one line with its ending. */
  isShort?: boolean;
  /** Which payments the row opens: one by its own id, or those of a request. */
  open: (row: PaymentException) => Target;
}

export const orderColumn = (
  { count, projectName }: ExceptionContext,
  { width, isShort, open }: OrderColumn,
): TableColumn<PaymentException> => ({
  title: () => <TitleWithCount name="付款单名称" count={count} />,
  width,
  dataIndex: 'supplierName',
  render: (_, row) => {
    const { id, source } = open(row);
    return (
      <LinesCell
        name={isShort ? shortOrderName(row) : row.supplierName}
        suffix={isShort ? undefined : '付款单'}
        note={paidBy(row)}
        onPress={id ? () => push('PaymentDetail', { id, source, projectName }) : undefined}
      />
    );
  },
});

export const amountColumn: TableColumn<PaymentException> = {
  title: () => <TwoLineTitle title="付款金额" note="万元" isRight />,
  width: 96,
  dataIndex: 'amount',
  align: 'flex-end',
  render: (amount) => formatThousandNumber(amount, '0,0.00', '-'),
};

export const operatorOf = ({ operator, phone }: PaymentException) => ({ name: operator, phone });
