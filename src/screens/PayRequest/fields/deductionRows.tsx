import { observer } from 'mobx-react-lite';
import { useSyncExternalStore } from 'react';
import type { FormObject } from '../../../components/form/FormObject';
import type { InputRowProps } from '../../../components/form/fields/InputRow';
import RadioButtonField, { type RadioButtonFieldProps } from '../../../components/form/fields/RadioButtonField';
import { useStores } from '../../../stores/useStores';
import { deductionProblem, isEmpty } from '../form/requestRules';
import { actualAmountOf } from '../form/requestValues';
import { AmountInput } from './PayApplyAmountField';
import { Note, NotedRow, TextRow } from './rowLook';

interface AdvanceProps {
  /** What is left to deduct. */
  advance?: number | string | null;
}

export const AdvanceDeductionChoice = ({ advance, ...row }: RadioButtonFieldProps & AdvanceProps) => (
  <NotedRow
    notes={
      Number(advance) ? (
        <Note>
          可用余额：<Note isWarning>{advance}</Note>元
        </Note>
      ) : null
    }
  >
    <RadioButtonField {...row} noBorder />
  </NotedRow>
);

export const DeductionAmountInput = observer(function DeductionAmountInput({
  advance,
  ...row
}: InputRowProps & AdvanceProps) {
  const problem = deductionProblem(row.value, useStores().paymentRequestStore.applyAmount, advance);
  return (
    <NotedRow notes={problem && <Note isWarning>{problem}</Note>}>
      <AmountInput {...row} />
    </NotedRow>
  );
});

const sources = ['applyAmount', 'isAdvanceDeduction', 'advanceDeductionAmount'];

/** Follows the rows that it is worked out from. */
export function ActualAmountRow({ label, form }: { label: string; form: FormObject }) {
  const amount = useSyncExternalStore(form.subscribe, () => {
    const values = form.getFieldsValue(sources);
    return isEmpty(values.applyAmount) ? undefined : actualAmountOf(values);
  });
  return <TextRow label={label} value={amount} />;
}
