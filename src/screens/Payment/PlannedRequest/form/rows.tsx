import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FieldRow } from '~/components/form/FieldRow';
import InputRow, { type InputRowProps } from '~/components/form/fields/InputRow';
import type { FieldComponentProps } from '~/components/form/types';
import type { Loaded } from '~/components/hooks/useLoaded';
import { pickerType } from '~/components/pickers/picker';
import { LoadFailure } from '~/components/states/LoadFailure';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import type { ContractPaymentSummary, SettlementShare, WageSettlementSheet } from '~/services/Payment/paymentRequest';
import { grayTextColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { exceeds, sumOf } from '~/utils/amounts';
import { Toast } from '~/utils/feedback';
import { formatNumber } from '~/utils/number';
import type { SheetSelection } from '../routes';
import { amountInput, WarningTags } from '../shared/ApplyAmountField';
import { ContractAmountModal } from '../shared/ContractAmountModal';
import { WITHOUT_CONTRACT } from '../shared/codes';
import type { ContractChoice } from './rules';

type Amount = number | string | null;

interface ContractFieldProps extends FieldComponentProps<ContractChoice | null> {
  placeholder?: string;
  options: readonly ContractChoice[];
  /** Why nothing can be chosen yet. */
  obstacle?: string;
  /** The chosen contract was changed in its detail. */
  onChanged: () => unknown;
}

export function PayApplyContractField({ value, onChange, options, obstacle, onChanged, ...row }: ContractFieldProps) {
  const choose = async () => {
    if (obstacle) return Toast.show(obstacle);
    const selectedValue = options.find((option) => option.value === value?.value);
    const picking = pickerType({ pickerTitleText: '选择合同', pickerData: options, selectedValue });
    const picked = await picking.catch(() => undefined);
    if (picked) onChange?.(picked);
  };
  return (
    <>
      <FieldRow {...row} hasArrow value={value?.label} onPress={choose} />
      {value && value.value !== WITHOUT_CONTRACT && (
        <FieldRow
          label="合同详情"
          value="点击查看"
          isPrimaryValue
          onPress={() =>
            navigate('ContractDetail', {
              id: value.value,
              category: value.category ?? undefined,
              onRefresh: onChanged,
            })
          }
        />
      )}
    </>
  );
}

interface ContractDetailEntryProps {
  label?: string;
  summary: Loaded<ContractPaymentSummary | null>;
  earlyWarningAmount?: Amount;
}

export function ContractDetailEntry({ label, summary, earlyWarningAmount }: ContractDetailEntryProps) {
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <FieldRow label={label} value="点击查看" isPrimaryValue onPress={() => setOpen(true)} />
      <LoadFailure of={summary} />
      <ContractAmountModal
        isInApprovalDetail
        visible={isOpen}
        data={summary.data}
        earlyWarningAmount={earlyWarningAmount}
        onClose={() => setOpen(false)}
      />
    </>
  );
}

export function AdvanceDeductionField({
  contractSurplusAdvanceAmount: advance,
  amountTaxIncluded,
  ...row
}: InputRowProps & { contractSurplusAdvanceAmount?: Amount; amountTaxIncluded?: Amount }) {
  const exceeded = exceeds(row.value, advance) ? '预付款余额' : exceeds(row.value, amountTaxIncluded) && '支付金额';
  return (
    <>
      <InputRow {...row} {...amountInput} />
      {exceeded ? (
        <WarningTags tags={[`填写金额大于${exceeded}`]} />
      ) : (
        <Text style={styles.note}>预付款余额：{advance ?? '-'}</Text>
      )}
    </>
  );
}

type SheetsFieldProps<Sheet> = FieldComponentProps<readonly Sheet[] | null> & {
  scope: Pick<SheetSelection<Sheet>, 'projectId' | 'supplierId' | 'contractId'>;
};

const sumText = (sum: number) => (sum ? `${formatNumber(sum)} 元` : undefined);

export function SettlementSheetsField({ value, onChange, scope, ...row }: SheetsFieldProps<SettlementShare>) {
  const choose = () => {
    if (!scope.supplierId) return Toast.show('请先选择供应商和合同');
    const contractId = scope.contractId === WITHOUT_CONTRACT ? undefined : scope.contractId;
    navigate('StatementSelect', {
      ...scope,
      contractId,
      initData: value,
      callBack: (sheets) => onChange?.(sheets ?? null),
    });
  };
  return <FieldRow {...row} hasArrow value={sumText(sumOf(value, 'settlementAmount'))} onPress={choose} />;
}

export function WageSheetsField({ value, onChange, scope, ...row }: SheetsFieldProps<WageSettlementSheet>) {
  const choose = () => {
    if (!scope.supplierId) return Toast.show('请先选择供应商');
    navigate('StatementSalarySelect', { ...scope, initData: value, callBack: (sheets) => onChange?.(sheets ?? null) });
  };
  return <FieldRow {...row} hasArrow value={sumText(sumOf(value, 'settlementWages'))} onPress={choose} />;
}

const styles = StyleSheet.create({
  note: { marginTop: -spaces.s, fontSize: fontSizes.note, textAlign: 'right', color: grayTextColor },
});
