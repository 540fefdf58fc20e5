import { useFormProject } from '~/components/hooks/useFormProject';
import { SectionGap } from '~/components/layout/Dividers';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { SendForApproval } from '~/screens/Approval/shared/SendForApproval';
import { ApprovalSuitType } from '~/services/Approval/approval';
import { useStores } from '~/stores/useStores';
import PayRequestInfo from './shared/PayRequestInfo';

const suitType = ApprovalSuitType.PAY_APPLY_V2;

/** Shows a saved request once more, with those who are to approve it. */
export default function PayRequestDetailApproval({ route: { params } }: ScreenProps<'PayRequestDetailApproval'>) {
  const { data, id, onRefresh } = params;
  const stores = useStores();
  const project = useFormProject(data);
  const record = { ...data, suitType };
  return (
    <SendForApproval
      query={{ suitType, inputData: { ...record, contractApply: record } }}
      project={project}
      send={(approver) => stores.paymentRequestStore.fetchPayRequestApproval({ id, ...project, approver })}
      onSent={onRefresh}
    >
      <PayRequestInfo value={data} />
      <SectionGap />
    </SendForApproval>
  );
}
