import { StyleSheet, TouchableOpacity } from 'react-native';
import CostCategoryField from '~/components/form/business/CostCategoryField';
import { SectionCard } from '~/components/layout/SectionCard';
import { Text } from '~/components/text/Text';
import { navigate } from '~/navigation/navigate';
import ReimburseDetailList from '~/screens/Expense/Reimbursement/shared/ReimburseDetailList';
import { primaryColor } from '~/theme/colors';
import { sumOf } from '~/utils/amounts';
import { formatNumber } from '~/utils/number';
import { StackedItems } from '../parts/Items';
import { listOf } from '../parts/values';
import { ListItemDetail } from '../shared/ListItemDetail';
import { deducts, type ExpenseRecord, expenseItems, isOne, isProjects, labelStyle } from './expenseItems';

/** A reimbursement, with what is written off against it. */
export default function ExpenseDetailView({ data }: { data: { expense?: ExpenseRecord | null; type?: unknown } }) {
  const expense = data.expense ?? {};
  const { subjectId, subjectObj } = expense;
  const projectId = expense.projectId ?? undefined;
  const costCategory = expense.costCategory ?? undefined;
  const categories = subjectObj?.length || !subjectId ? listOf(subjectObj) : [{ subjectId }];
  const invoices = listOf(expense.invoiceList);
  const purchases = listOf(expense.sporadicList);
  const details = listOf(expense.detailsList);
  return (
    <SectionCard isDetail>
      <StackedItems items={expenseItems(expense, !!data.type)} />
      {deducts(expense) && categories.length > 0 && (
        <CostCategoryField
          label="分类明细"
          labelStyle={labelStyle}
          editable={false}
          isApproval
          noBorder
          hasBottomBorder={false}
          costCategory={costCategory}
          projectId={projectId}
          value={categories}
        />
      )}
      <ListItemDetail data={{ label: '报销内容' }} value={expense.content} />
      {invoices.length > 0 && (
        <WrittenOff
          label="发票核销"
          sum={sumOf(invoices, 'billingAmountTax')}
          onPress={() => navigate('SelectInvoice', { detailList: invoices })}
        />
      )}
      {!isOne(expense.attribute) && purchases.length > 0 && (
        <WrittenOff
          label="零星采购核销"
          sum={sumOf(purchases, 'purchaseAmount')}
          onPress={() => navigate('SelectPiecemeal', { detailList: purchases })}
        />
      )}
      {details.length > 0 && (
        <ReimburseDetailList
          label="报销明细"
          labelStyle={labelStyle}
          isShow
          value={details}
          projectOrCompany={isProjects(expense) ? 2 : 1}
          projectId={projectId}
          selectPettyCashSum={costCategory}
        />
      )}
    </SectionCard>
  );
}

const WrittenOff = ({ label, sum, onPress }: { label: string; sum: number; onPress: () => void }) => (
  <TouchableOpacity style={styles.link} onPress={onPress} accessibilityRole="link">
    <Text style={labelStyle}>{label}</Text>
    <Text style={styles.sum}>{formatNumber(sum)}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
  sum: { fontSize: 16, color: primaryColor },
});
