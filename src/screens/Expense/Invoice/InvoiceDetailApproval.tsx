import { useFormProject } from '~/components/hooks/useFormProject';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SendForApproval } from '~/screens/Approval/shared/SendForApproval';
import { ApprovalSuitType } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';
import InvoiceCommitView from './shared/InvoiceCommitView';

const suitType = ApprovalSuitType.INVOICE_COMMIT;

/** Sends a registered invoice to its approvers. */
export default function InvoiceDetailApproval({ route }: ScreenProps<'InvoiceDetailApproval'>) {
  const { id, data, entranceType, onRefresh } = route.params;
  const root = useStores();
  const named = useFormProject(data);
  const project = entranceType === 'company' && !data?.projectId ? undefined : named;
  return (
    <SendForApproval
      query={{ suitType, inputData: { invoiceCommit: { ...data, suitType, ...project }, suitType } }}
      project={project}
      send={(approver) => root.invoiceStore.fetchInvoiceRequestApproval({ id, ...project, approver })}
      onSent={onRefresh}
    >
      <InvoiceCommitView value={data} />
    </SendForApproval>
  );
}
