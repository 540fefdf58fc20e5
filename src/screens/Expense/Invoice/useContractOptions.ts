import { useMemo } from 'react';
import type { FormProject } from '~/components/hooks/useFormProject';
import { useLoaded } from '~/components/hooks/useLoaded';
import { failureOf } from '~/framework/loading';
import type { InvoiceRecord } from '~/services/Expense/invoice';
import { useStores } from '~/stores/useStores';

/** The contracts that an invoice of this project can name. Its own stays on offer, also when it isn't listed. */
export function useContractOptions(project: FormProject | undefined, stored?: InvoiceRecord) {
  const { invoiceStore } = useStores();
  const hasProject = Boolean(project);
  const { data, loading, reload } = useLoaded(
    async () => project && invoiceStore.fetchContractList({ projectId: project.projectId }),
    [hasProject, project?.projectId],
  );

  const options = useMemo(() => {
    if (!hasProject) return undefined;
    const invoiceContractList = data ?? [];
    const own = stored?.contractId;
    if (!own || invoiceContractList.some(({ value }) => value === own)) return invoiceContractList;
    return [...invoiceContractList, { label: stored.contractName ?? '-', value: own }];
  }, [hasProject, data, stored]);

  const obstacle = !data && (failureOf(loading) ? '合同加载失败，请先点击重试' : '正在加载合同，请稍候');
  return { options, obstacle, loading, reload };
}
