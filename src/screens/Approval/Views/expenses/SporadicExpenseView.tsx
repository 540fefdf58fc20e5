import { SectionCard } from '~/components/layout/SectionCard';
import { LoadFailure } from '~/components/states/LoadFailure';
import ReimburseDetailList from '~/screens/Expense/Reimbursement/shared/ReimburseDetailList';
import SporadicMaterialRows from '~/screens/Expense/Reimbursement/shared/SporadicMaterialRows';
import { findSubjectPath, useCostSubjects } from '../parts/costSubjects';
import { StackedItems } from '../parts/Items';
import { listOf } from '../parts/values';
import { type ExpenseRecord, labelStyle, sporadicExpenseItems } from './expenseItems';

/** The reimbursement of a small purchase. */
export default function SporadicExpenseView({ data }: { data: { expense?: ExpenseRecord | null } }) {
  const expense = data.expense ?? {};
  const { tree, loading, reload } = useCostSubjects(expense.projectId);
  return (
    <SectionCard isDetail>
      <StackedItems items={sporadicExpenseItems(expense, findSubjectPath(tree, expense.subjectId))} />
      <LoadFailure of={{ loading, reload }} />
      {expense.detailsList ? (
        <ReimburseDetailList label="报销明细" labelStyle={labelStyle} isShow value={listOf(expense.detailsList)} />
      ) : null}
      <SporadicMaterialRows
        label="材料明细"
        labelStyle={labelStyle}
        edit={false}
        value={listOf(expense.materialDetails)}
      />
    </SectionCard>
  );
}
