import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import CostCategoryField, { type CostCategoryFieldProps } from '~/components/form/business/CostCategoryField';
import { InitialValues } from '~/components/form/contexts';
import type { FormObject } from '~/components/form/FormObject';
import MoneyInputField from '~/components/form/fields/MoneyInputField';
import SelectField from '~/components/form/fields/SelectField';
import TextareaField from '~/components/form/fields/TextareaField';
import { getFormKey } from '~/components/form/schema';
import type { FieldComponentProps, FormValues } from '~/components/form/types';
import { useFormValue } from '~/components/form/useFormValue';
import { SectionCard } from '~/components/layout/SectionCard';
import { Text } from '~/components/text/Text';
import { grayTextColor, warningColor } from '~/theme/colors';
import { fontSizes, spaces } from '~/theme/sizes';
import { CompareNum, sumOf } from '~/utils/amounts';
import InvoiceSelectField from './InvoiceSelectField';
import PiecemealSelectField from './PiecemealSelectField';
import ReimburseDetailList from './ReimburseDetailList';
import { getUncovered } from './reimbursements';
import { useChargedByForm } from './useChargedByForm';
import { useExpense, yesNo } from './useExpense';

const categoryChoices = [
  { label: '单分类', value: 1 },
  { label: '多分类', value: 2 },
];

interface ExpenseProps extends FieldComponentProps {
  form: FormObject;
}

/** A reimbursement: whom it charges, what it writes off and what it was spent on. */
export default function ExpenseField({ form, ...field }: FieldComponentProps) {
  return form ? <Expense {...field} form={form} /> : null;
}

function Expense({ form, formItems, showError, initialValue }: ExpenseProps) {
  const started: FormValues | null | undefined = useContext(InitialValues);
  // Templates name the field as they like, but what it holds is always kept under this name.
  const stored = initialValue ?? started?.expense;
  const asks = (name: string) => Boolean(formItems?.some((item) => item && getFormKey(item) === name));
  const hasProject = asks('project');
  const { attribute, projectId, isDeducted, head, content, row, change, charge } = useExpense({
    form,
    showError,
    initial: { costCategory: 1, ...withCodes(stored) },
    hasType: hasProject || asks('type'),
    hasProject,
  });
  const isPettyApply = useFormValue(form, 'expense.isPettyApply') === 1;
  const isSplit = useFormValue(form, 'expense.costCategory') === 2;
  const isCharged = attribute === 1 || Boolean(projectId);

  useChargedByForm(form, charge);

  return (
    <SectionCard isDetail>
      {head}
      {row(
        {
          dataKey: 'isPettyApply',
          label: '是否同时申请备用金',
          component: SelectField,
          comConfig: {
            options: yesNo,
            onChange: (choice: number) =>
              choice !== 1 && change({ pettyApplyAmount: undefined, pettyApplyPurpose: undefined }),
          },
        },
        isDeducted,
      )}
      {row(
        {
          dataKey: 'pettyApplyAmount',
          label: '申请备用金额',
          component: MoneyInputField,
          required: true,
          comConfig: { placeholder: '请输入申请备用金额', unit: '元' },
        },
        isDeducted && isPettyApply,
      )}
      {row(
        {
          dataKey: 'pettyApplyPurpose',
          label: '申请备用金用途',
          component: TextareaField,
          required: true,
          comConfig: { placeholder: '请输入申请备用金用途', numberOfLines: 2 },
        },
        isDeducted && isPettyApply,
      )}
      {row(
        {
          dataKey: 'costCategory',
          label: '成本分类',
          component: SelectField,
          required: true,
          comConfig: {
            options: categoryChoices,
            onChange: (choice: number) =>
              (choice === 2) !== isSplit && change({ subjectId: undefined, subjectObj: undefined }),
          },
        },
        isDeducted,
      )}
      {row(
        {
          dataKey: 'subjectId',
          label: '分类明细',
          component: OneCategory,
          required: true,
          comConfig: { placeholder: '请选择成本分类', projectId },
        },
        isDeducted && !isSplit,
      )}
      {row(
        {
          dataKey: 'subjectObj',
          label: '分类明细',
          component: SplitAmount,
          required: true,
          comConfig: { placeholder: '请选择成本分类', projectId },
          config: {
            rules: [
              {
                async validator(_, lines) {
                  if (!lines?.length || CompareNum(form.getFieldValue('expense.amount'), sumOf(lines, 'amount')) === 0)
                    return;
                  throw new Error('成本分类金额之和不等于报销金额，请修改分类明细');
                },
              },
            ],
          },
        },
        isDeducted && isSplit,
      )}
      {content}
      {row(
        {
          dataKey: 'invoiceList',
          label: '发票核销',
          component: InvoiceSelectField,
          comConfig: { projectId, projectOrCompany: attribute },
        },
        isCharged,
      )}
      {row(
        { dataKey: 'sporadicList', label: '零星采购核销', component: PiecemealSelectField, comConfig: { projectId } },
        isCharged && attribute === 2,
      )}
      {row(
        {
          dataKey: 'detailsList',
          label: '报销明细',
          component: ReimburseDetailList,
          comConfig: {
            noBorder: true,
            projectId,
            projectOrCompany: attribute,
            selectPettyCashSum: isDeducted ? (isSplit ? 2 : 1) : undefined,
          },
        },
        isCharged,
      )}
      <Uncovered form={form} />
    </SectionCard>
  );
}

interface OneCategoryProps extends Omit<CostCategoryFieldProps, 'value' | 'onChange'> {
  value?: string;
  onChange?: (subjectId?: string) => void;
}

/** A stored claim may have its codes as texts. */
function withCodes(stored: FormValues | null | undefined) {
  const codes = ['costCategory', 'isPettyApply'].filter((name) => stored?.[name]);
  return { ...stored, ...Object.fromEntries(codes.map((name) => [name, Number(stored?.[name])])) };
}

/** A cost category by its id. */
const OneCategory = ({ value, onChange, ...row }: OneCategoryProps) => (
  <CostCategoryField
    {...row}
    hasBottomBorder={false}
    value={value ? [{ subjectId: value }] : null}
    onChange={(lines) => onChange?.(lines?.[0]?.subjectId ?? undefined)}
  />
);

/** The whole amount over several cost categories. */
function SplitAmount(row: CostCategoryFieldProps & ExpenseProps) {
  const amount = useFormValue(row.form, 'expense.amount');
  return (
    <CostCategoryField {...row} hasBottomBorder={false} costCategory={2} costTotal={amount} amountName="报销金额" />
  );
}

/** Tells how far the details are from the amount. */
function Uncovered({ form }: { form: FormObject }) {
  const amount = useFormValue(form, 'expense.amount');
  const uncovered = getUncovered(useFormValue(form, 'expense.detailsList'), amount);
  if (!uncovered || !amount) return null;
  return (
    <Text style={[styles.note, uncovered < 0 && styles.warning]}>
      {uncovered > 0 ? `报销金额中还有${uncovered}元未列入明细` : `明细超出报销金额${-uncovered}元`}
    </Text>
  );
}

const styles = StyleSheet.create({
  note: { paddingBottom: spaces.edge, fontSize: fontSizes.note, color: grayTextColor, textAlign: 'right' },
  warning: { color: warningColor },
});
