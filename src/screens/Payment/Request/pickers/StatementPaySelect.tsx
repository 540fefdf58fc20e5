import { useLoaded } from '~/components/hooks/useLoaded';
import type { ScreenProps } from '~/navigation/ScreenProps';
import { useStores } from '~/stores/useStores';
import { DocumentSelect } from './DocumentSelect';
import { settlementColumns } from './documentColumns';

const rules = ['结算单待申请金额 > 0时，支持多次关联。', '支持多选结算单。'];

export default function StatementPaySelect({ route }: ScreenProps<'StatementPaySelect'>) {
  const { supplierId, projectId, teamId, applyId, contractId, editable = false } = route.params;
  const { paymentRequestStore } = useStores();
  const query = { supplierId, projectId, teamId, applyId, contractId };
  const documents = useLoaded(() => paymentRequestStore.fetchSettlementContract(query), query);
  return (
    <DocumentSelect
      route={route}
      documents={documents}
      columns={settlementColumns}
      amountKey="applicableAmount"
      rules={rules}
      editable={editable}
    />
  );
}
