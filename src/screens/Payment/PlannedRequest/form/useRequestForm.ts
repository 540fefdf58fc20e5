import { useState } from 'react';
import type { FormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import type { PaymentRequest } from '~/services/Payment/paymentRequest';
import { useStores } from '~/stores/useStores';
import { isSameId } from '~/utils/ids';
import type { PaymentRequestRouteParams } from '../routes';
import { WITHOUT_CONTRACT } from '../shared/codes';
import { accountOf, initialValuesOf, type RequestValues, restoredBankType } from './rules';

export type RequestForm = ReturnType<typeof useRequestForm>;

/** The form's values, and what is loaded for exactly the supplier, contract and kind of account among them. */
export function useRequestForm(params: PaymentRequestRouteParams['PaymentRequestCreate'], { projectId }: FormProject) {
  const { paymentRequestStore: store, supplier: supplierStore } = useStores();
  const [draft, setDraft] = useState<{ record: PaymentRequest; turn: number }>();
  const [changes, setChanges] = useState<RequestValues>();

  const plannedSupplier = useLoaded(async () => {
    if (!params.supplierId) return undefined;
    const suppliers = await supplierStore.fetchSuppliers({ projectId });
    return suppliers?.find(({ supplierId }) => isSameId(supplierId, params.supplierId));
  }, params.supplierId);
  const planned = plannedSupplier.data;
  const source: PaymentRequest = params.approveData?.header?.inputData?.payApply ??
    draft?.record ?? {
      supplierId: params.supplierId,
      supplierName: params.supplierName ?? planned?.supplierName,
      ...(planned && accountOf(planned)),
    };

  const supplierId = (changes?.supplier ?? source).supplierId ?? undefined;
  const scope = { projectId, supplierId };
  const contracts = useLoaded(async () => {
    const inForce = { type: 2, effectiveStatus: 1, inVoided: [1, 5] };
    return supplierId ? store.contractList({ projectId: scope.projectId, partyBId: supplierId, ...inForce }) : [];
  }, scope);

  const type = changes?.outBankType ?? restoredBankType(source);
  const banks = useLoaded(async () => (type ? store.fetchBankList({ type }) : []), type);

  const initial = initialValuesOf(source, contracts.data, banks.data);
  const values = { ...initial, ...changes };

  const chosenId = values.contractInfo?.value;
  // One that a draft brings may no longer be in force.
  const isContractKnown = contracts.isLoaded || chosenId === WITHOUT_CONTRACT;
  const contractId = isContractKnown ? chosenId : undefined;
  const summary = useLoaded(
    async () => (contractId ? store.fetchPlanDetail({ ...scope, contractId }) : null),
    [scope, contractId],
  );

  return {
    projectId,
    source,
    /** The planned supplier's account. */
    plannedSupplier,
    initial,
    values,
    contracts,
    isContractKnown,
    banks,
    summary,
    planAmount: isSameId(supplierId, params.supplierId) ? params.planAmount : undefined,
    isChanged: Boolean(changes),
    /** Counts the drafts taken: each begins the form anew. */
    turn: draft?.turn ?? 0,
    change: (fields: RequestValues) => setChanges((before) => ({ ...before, ...fields })),
    takeDraft(record: PaymentRequest) {
      setDraft({ record, turn: (draft?.turn ?? 0) + 1 });
      setChanges(undefined);
    },
  };
}
