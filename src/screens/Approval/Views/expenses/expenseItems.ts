import type { ReimburseDetailRow } from '~/screens/Expense/Reimbursement/shared/reimbursements';
import type { CostCategoryLine } from '~/services/Expense/invoice';
import type { InvoiceRow, PurchaseDocument } from '~/services/Expense/reimbursement';
import type { MaterialRow } from '~/services/Material/material';
import { noteColor } from '~/theme/colors';
import type { Item } from '../parts/Items';
import { type Fields, type List, type Scalar, textOf } from '../parts/values';

export interface ExpenseRecord
  extends Fields<
    | 'title'
    | 'attribute'
    | 'projectName'
    | 'amount'
    | 'content'
    | 'isDeduction'
    | 'cashPurpose'
    | 'cashBalance'
    | 'isPettyApply'
    | 'pettyApplyAmount'
    | 'pettyApplyPurpose'
  > {
  projectId?: string | null;
  costCategory?: number | null;
  subjectId?: string | null;
  subjectObj?: List<CostCategoryLine>;
  invoiceList?: List<InvoiceRow>;
  sporadicList?: List<PurchaseDocument>;
  detailsList?: List<ReimburseDetailRow>;
  materialDetails?: List<MaterialRow>;
}

/** The codes of a reimbursement come as numbers or as texts. */
export const isOne = (code: Scalar) => textOf(code) === '1';
export const isProjects = ({ attribute }: ExpenseRecord) => !!attribute && !isOne(attribute);
export const deducts = (expense: ExpenseRecord) => isProjects(expense) && isOne(expense.isDeduction);

const yesOrNo = (isSo: boolean) => (isSo ? '是' : '否');

/** `hasType`: the template asks for the attribution in a field of its own. */
export function expenseItems(expense: ExpenseRecord, hasType: boolean): Item[] {
  const isProject = isProjects(expense);
  const isDeducted = deducts(expense);
  const applies = isProject && isOne(expense.isPettyApply);
  return [
    ['申请标题', expense.title],
    ['报销类型', isProject ? '项目' : '公司', !!expense.attribute && !hasType],
    ['项目', expense.projectName, isProject],
    ['报销金额', expense.amount],
    ['是否备用金抵扣', yesOrNo(isDeducted), isProject && !!expense.isDeduction],
    ['备用金用途', expense.cashPurpose, isDeducted],
    ['备用金余额', expense.cashBalance, isDeducted],
    ['是否同时申请备用金', yesOrNo(applies), isDeducted],
    ['申请备用金额', expense.pettyApplyAmount, applies],
    ['申请备用金用途', expense.pettyApplyPurpose, applies],
    ['成本分类', expense.costCategory === 1 || expense.subjectId ? '单分类' : '多分类', isDeducted],
  ];
}

export function sporadicExpenseItems(expense: ExpenseRecord, subjectPath: string): Item[] {
  const isProject = isProjects(expense);
  const isOffset = deducts(expense);
  return [
    ['申请标题', expense.title],
    ['报销类型', isOne(expense.attribute) ? '公司' : '项目'],
    ['项目', expense.projectName, isProject],
    ['报销金额', expense.amount],
    ['是否备用金抵扣', yesOrNo(isOffset), isProject],
    ['备用金用途', expense.cashPurpose, isOffset],
    ['备用金余额', expense.cashBalance, isOffset],
    ['成本分类', subjectPath, isOffset],
    ['报销内容', expense.content],
  ];
}

/** Makes the rows of the reimbursement's form look like those around them. */
export const labelStyle = { fontSize: 13, color: noteColor };
