import { useState } from 'react';
import { FormRow, type FormRowProps } from '~/components/form/FormRow';
import type { FieldComponentProps } from '~/components/form/types';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RetryLine } from '~/components/states/RetryLine';
import { failureOf } from '~/framework/loading';
import { LinkText } from '~/screens/Payment/Settlement/shared/LinkText';
import type { PaySummaryQuery } from '~/services/Payment/payRequest';
import { type ContractOption, noContract } from '~/stores/Payment/PaymentRequestStore';
import { useStores } from '~/stores/useStores';
import { ContractChooserSheet } from './ContractChooserSheet';
import { ContractReferencePopup } from './ContractReferencePopup';
import { allows, type RowGuards } from './payEntries';
import { NotedRow } from './rowLook';

interface PayContractFieldProps
  extends FieldComponentProps<string | null>,
    Omit<PaySummaryQuery, 'contractId'>,
    RowGuards,
    Omit<FormRowProps, 'value' | 'label' | 'errors'> {
  editable?: boolean;
  /** Names the value while the payee's contracts haven't come, or no longer hold it. */
  savedContract?: ContractOption;
}

/** One of the payee's contracts, or none, with the way to its figures. */
export function PayContractField(props: PayContractFieldProps) {
  const { value, onChange, editable = true, savedContract, beforeOnPress, beforeOnChange, ...rest } = props;
  const { type, projectId, supplierId, teamId, subpackageId, id, ...row } = rest;
  const store = useStores().paymentRequestStore;
  const [shown, setShown] = useState<'contracts' | 'figures'>();
  const close = () => setShown(undefined);

  const payee = { projectId, partyBId: supplierId, subpackageId, teamId };
  const contracts = useLoaded(async () => (supplierId ? store.fetchContractList(payee) : undefined), payee);
  const options = contracts.data ?? [noContract];
  const name = [...options, savedContract].find((option) => option && option.value === value)?.label;
  // A contract that will be sent never reads as none.
  const text = name || (value && (contracts.loading === 1 ? '加载中…' : '已选合同（名称未能获取）')) || undefined;

  const about = { projectId, supplierId, type, subpackageId, contractId: value ?? undefined, teamId, id };
  const { data: summary, ...figures } = useLoaded(
    async () => (value && (supplierId || teamId) ? store.fetchSupplierContractSummary(about) : undefined),
    about,
  );

  const choose = async () => {
    if (await allows(beforeOnPress)) setShown('contracts');
  };
  const take = async (option: ContractOption) => {
    if (option.value !== value && (await allows(beforeOnChange))) onChange?.(option.value);
  };

  return (
    <NotedRow
      notes={
        failureOf(figures.loading) ? (
          <RetryLine loading={figures.loading} onRetry={figures.reload} />
        ) : (
          text && summary && <LinkText content="查看参考信息" onPress={() => setShown('figures')} />
        )
      }
    >
      <FormRow
        {...row}
        noBorder
        isLabelCenter
        value={text}
        hasArrow={editable}
        onPress={editable ? choose : undefined}
      />
      <ContractChooserSheet
        visible={shown === 'contracts'}
        value={value}
        options={options}
        footer={<RetryLine loading={contracts.loading} onRetry={contracts.reload} />}
        onChange={take}
        onClose={close}
      />
      <ContractReferencePopup visible={shown === 'figures'} type={type} data={summary} onClose={close} />
    </NotedRow>
  );
}
