import { useSyncExternalStore } from 'react';
import type { FormObject } from '~/components/form/FormObject';
import type { InputRowProps } from '~/components/form/fields/InputRow';
import RadioButtonField, { type RadioButtonFieldProps } from '~/components/form/fields/RadioButtonField';
import { useFormValue } from '~/components/form/useFormValue';
import { Text } from '~/components/text/Text';
import { faultOfDeduction, isEmpty } from '../form/requestRules';
import { actualAmountOf } from '../form/requestValues';
import { AmountInput } from './PayApplyAmountField';
import { NotedRow, noteStyle, TextRow, warningStyle } from './rowLook';

interface AdvanceProps {
  /** What is left to deduct. */
  advance?: number | string | null;
}

export const AdvanceDeductionChoice = ({ advance, ...row }: RadioButtonFieldProps & AdvanceProps) => (
  <NotedRow
    notes={
      Number(advance) ? (
        <Text style={noteStyle}>
          可用余额：<Text style={warningStyle}>{advance}</Text>元
        </Text>
      ) : null
    }
  >
    <RadioButtonField {...row} noBorder />
  </NotedRow>
);

export function DeductionAmountInput({ advance, form, ...row }: InputRowProps & AdvanceProps & { form: FormObject }) {
  const problem = faultOfDeduction(row.value, useFormValue(form, 'applyAmount'), advance);
  return (
    <NotedRow notes={problem && <Text style={warningStyle}>{problem}</Text>}>
      <AmountInput {...row} />
    </NotedRow>
  );
}

const sources = ['applyAmount', 'isAdvanceDeduction', 'advanceDeductionAmount'];

/** Follows the rows that it is worked out from. */
export function ActualAmountRow({ label, form }: { label: string; form: FormObject }) {
  const amount = useSyncExternalStore(form.subscribe, () => {
    const values = form.getFieldsValue(sources);
    return isEmpty(values.applyAmount) ? undefined : actualAmountOf(values);
  });
  return <TextRow label={label} value={amount} />;
}
