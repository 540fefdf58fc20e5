import { StyleSheet, View } from 'react-native';
import { namesOf } from '~/components/form/business/costCategories';
import { useLoaded } from '~/components/hooks/useLoaded';
import { RetryLine } from '~/components/states/RetryLine';
import { DataTable } from '~/components/table/DataTable';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import { useStores } from '~/stores/useStores';
import { spaces } from '~/theme/sizes';
import { getParentTree } from '~/utils/tree';
import { SPLIT_COST } from './codes';
import { PayDetailRow } from './PayDetailRow';

interface CostCategoryViewProps {
  label: string;
  value?: readonly CostCategoryLine[] | null;
  costCategory?: number | null;
  amountName?: string;
  /** The record's own: an approver may be working in another project. */
  projectId?: string | null;
}

/** The cost categories that a record is booked to, each with its path. */
export function CostCategoryView({
  label,
  value,
  costCategory,
  amountName = '合同金额',
  projectId,
}: CostCategoryViewProps) {
  const { invoiceStore } = useStores();
  const { data, loading, reload } = useLoaded(
    () => invoiceStore.invoiceCatagerySubject({ type: 1, projectId: projectId ?? undefined }),
    projectId,
  );
  const lines = (value ?? [])
    .map(({ subjectId, amount }) => ({
      amount,
      path: namesOf(getParentTree(subjectId ?? '', data?.children ?? []), ','),
    }))
    .filter(({ path }) => path);

  if (loading) {
    return (
      <PayDetailRow title={label} style={styles.waiting}>
        <RetryLine loading={loading} onRetry={reload} />
      </PayDetailRow>
    );
  }
  if (costCategory !== SPLIT_COST) return <PayDetailRow title={label} content={lines[0]?.path} />;
  return (
    <View style={styles.table}>
      <PayDetailRow title={label} content=" " />
      <DataTable
        columns={[
          { title: '成本分类', dataIndex: 'path', align: 'center', ellipsis: false },
          { title: amountName, dataIndex: 'amount', format: 'price' },
        ]}
        dataSource={lines}
        rowKey={(_, index) => index}
        scrollX={false}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  waiting: { alignItems: 'center', paddingVertical: 0 },
  table: { paddingBottom: spaces.edge },
});
