import InputRow, { type InputRowProps } from '~/components/form/fields/InputRow';
import { Text } from '~/components/text/Text';
import { dangerColor } from '~/theme/colors';
import formatAmountInWords, { exceeds } from '~/utils/amounts';
import { isEmpty } from '../form/requestRules';
import { NotedRow, noteStyle, warningStyle } from './rowLook';

interface PayApplyAmountFieldProps extends InputRowProps {
  relateSettlementTotal?: number;
  invoiceTotal?: number;
  procTotal?: number;
}

/** The input for an amount of the request. */
export const AmountInput = (row: InputRowProps) => (
  <InputRow {...row} isTable noBorder isNumDot keyboardType="decimal-pad" maxLength={15} />
);

/** The amount asked for, in capitals too. It only warns of the linked totals; the form refuses. */
export function PayApplyAmountField({
  relateSettlementTotal,
  invoiceTotal,
  procTotal,
  ...row
}: PayApplyAmountFieldProps) {
  const { value } = row;
  const limits = [
    [relateSettlementTotal, '不得大于已选结算单的可申请金额合计'],
    [invoiceTotal, '不得大于已选发票的税额合计'],
    [procTotal, '不得大于已选采购单的合计'],
  ] as const;
  const notes = (
    <>
      {limits
        .filter(([total]) => total && exceeds(value, total))
        .map(([, warning]) => (
          <Text key={warning} style={warningStyle}>
            {warning}
          </Text>
        ))}
      <Text style={noteStyle}>{`大写：${isEmpty(value) ? '-' : formatAmountInWords(Number(value))}`}</Text>
    </>
  );
  return (
    <NotedRow notes={notes}>
      <AmountInput {...row} textColor={dangerColor} />
    </NotedRow>
  );
}
