import { useMemo } from 'react';
import { useLoaded } from '~/components/hooks/useLoaded';
import type { InvoiceRecord } from '~/services/invoice';
import { useStores } from '~/stores/useStores';
import { type InvoiceProject, NO_CONTRACT } from './invoiceRules';

/** The contracts that an invoice of this project can name. Its own stays on offer, also when it isn't listed. */
export function useContractOptions(project: InvoiceProject | undefined, stored?: InvoiceRecord) {
  const { invoiceStore } = useStores();
  const hasProject = Boolean(project);
  const { data, loading, reload } = useLoaded(
    async () => project && invoiceStore.fetchContractList({ projectId: project.projectId }),
    [hasProject, project?.projectId],
  );

  const options = useMemo(() => {
    if (!hasProject) return undefined;
    const invoiceContractList = data ?? [{ label: NO_CONTRACT, value: NO_CONTRACT }];
    const own = stored?.contractId;
    if (!own || invoiceContractList.some(({ value }) => value === own)) return invoiceContractList;
    return [...invoiceContractList, { label: stored.contractName ?? '-', value: own }];
  }, [hasProject, data, stored]);

  return { options, loading, reload };
}
