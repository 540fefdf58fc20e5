import { useRef } from 'react';
import ProjectSelectField from '~/components/form/business/ProjectSelectField';
import { FormFieldItem } from '~/components/form/FormFieldItem';
import type { FormObject } from '~/components/form/FormObject';
import InputRow from '~/components/form/fields/InputRow';
import MoneyInputField from '~/components/form/fields/MoneyInputField';
import SelectField from '~/components/form/fields/SelectField';
import TextareaField from '~/components/form/fields/TextareaField';
import type { FormFieldSchema, FormValues } from '~/components/form/types';
import { useFormValue } from '~/components/form/useFormValue';
import { useLoaded } from '~/components/hooks/useLoaded';
import type { PettyCashReserve } from '~/services/Expense/pettyCash';
import { useStores } from '~/stores/useStores';
import { CompareNum, isMissing, isPositive } from '~/utils/amounts';
import { isSameId } from '~/utils/ids';
import { ReserveSelectField } from './ReserveSelectField';

export const yesNo = [
  { label: '是', value: 1 },
  { label: '否', value: 2 },
];
const types = [
  { label: '公司', value: 1 },
  { label: '项目', value: 2 },
];

/** Goes when nothing is deducted any more. */
const noDeduction = {
  summary: undefined,
  summaryId: undefined,
  cashPurpose: undefined,
  cashBalance: undefined,
  isPettyApply: undefined,
  pettyApplyAmount: undefined,
  pettyApplyPurpose: undefined,
  costCategory: 1,
  subjectId: undefined,
  subjectObj: undefined,
};
/** Goes when the company or another project is charged. */
const nothingCharged = {
  ...noDeduction,
  isDeduction: undefined,
  invoiceList: undefined,
  sporadicList: undefined,
  detailsList: undefined,
};

export interface ChargedProject {
  projectId?: string;
  projectName?: string;
}

interface ExpenseOptions {
  form: FormObject;
  /** What the reimbursement starts with. */
  initial: FormValues;
  showError?: boolean;
  /** Whether fields of the form around it ask for type and project. */
  hasType?: boolean;
  hasProject?: boolean;
}

/** What all reimbursements have in common. Their rows are fields of the form around them, below "expense". */
export function useExpense({ form, initial, showError, hasType, hasProject }: ExpenseOptions) {
  const { approvalStore } = useStores();
  const change = (members: FormValues) => form.setFieldsValue({ expense: members });
  const read = (member: string) => form.getFieldValue(`expense.${member}`);
  /** A check that failed may pass with the new values; it runs again before they are sent. */
  const forgetErrors = () => change({ amount: read('amount'), detailsList: read('detailsList') });

  const attribute: number | undefined = Number(useFormValue(form, 'expense.attribute')) || undefined;
  const projectId: string | undefined = useFormValue(form, 'expense.projectId') || undefined;
  const summary: PettyCashReserve | undefined = useFormValue(form, 'expense.summary');
  const isDeduction = String(useFormValue(form, 'expense.isDeduction')) === '1';

  const ask = async () => (projectId ? approvalStore.fetchPettyCashSumList({ attribute: 2, projectId }) : null);
  const asked = useRef<ReturnType<typeof ask>>(undefined);
  const offer = useLoaded(() => {
    asked.current = ask();
    return asked.current;
  }, projectId);
  const reserves = offer.data || [];
  /** Without the answer nobody is asked whether petty cash was used, so a claim waits for it. */
  const checkReserves = async () => {
    if (attribute !== 2 || offer.isLoaded) return;
    if (offer.loading !== 1) offer.reload();
    const offered = await asked.current?.catch(() => undefined);
    if (offered === undefined) throw new Error('备用金信息加载失败，请稍后再试');
    if (offered?.length && !read('isDeduction')) throw new Error('请选择是否用备用金');
  };
  /** As shown now: other claims may have used it since this one was stored. */
  const balanceNow = () => reserves.find(({ id }) => id === read('summaryId'))?.balance ?? read('cashBalance');
  const canDeduct = attribute === 2 && Boolean(reserves.length || summary);
  const isDeducted = canDeduct && isDeduction;

  const charge = (type: number | undefined, project?: ChargedProject) =>
    change({
      ...nothingCharged,
      attribute: type,
      project,
      projectId: project?.projectId,
      projectName: project?.projectName,
    });

  const { summaryId: id, cashPurpose: purpose, cashBalance: balance } = initial;
  const starts: FormValues = {
    summary: id ? { id, purpose, balance } : undefined,
    ...initial,
    project: initial.project ?? initial.projectName,
  };

  /** A row that isn't shown keeps its value. */
  const row = ({ comConfig, ...schema }: FormFieldSchema, isShown = true) => (
    <FormFieldItem
      key={schema.dataKey}
      data={
        isShown
          ? { ...schema, comConfig: { noBorder: false, isSpace: false, ...comConfig } }
          : { dataKey: schema.dataKey, component: Hidden }
      }
      form={form}
      parentKey="expense"
      initialValue={starts[schema.dataKey ?? '']}
      showError={showError}
    />
  );
  const hidden = (dataKey: string) => row({ dataKey }, false);

  const head = (
    <>
      {row({
        dataKey: 'title',
        label: '申请标题',
        component: InputRow,
        required: true,
        comConfig: { placeholder: '请输入申请标题' },
      })}
      {row(
        {
          dataKey: 'attribute',
          label: '报销类型',
          component: SelectField,
          required: true,
          comConfig: {
            placeholder: '请选择报销类型',
            options: types,
            onChange: (type: number) => type !== attribute && charge(type),
          },
        },
        !hasType,
      )}
      {row(
        {
          dataKey: 'project',
          label: '项目',
          component: ProjectSelectField,
          required: true,
          comConfig: {
            placeholder: '请选择项目',
            onChange: (project: ChargedProject) => !isSameId(project.projectId, projectId) && charge(2, project),
          },
        },
        !hasProject && attribute === 2,
      )}
      {row({
        dataKey: 'projectId',
        component: Hidden,
        config: { validateTrigger: [], rules: [{ validator: checkReserves }] },
      })}
      {hidden('projectName')}
      {row({
        dataKey: 'amount',
        label: '报销金额',
        component: MoneyInputField,
        required: true,
        comConfig: { placeholder: '请输入报销金额', unit: '元', onChange: forgetErrors },
        config: {
          rules: [
            {
              async validator(_, amount) {
                if (!isMissing(amount) && !isPositive(amount)) throw new Error('报销金额必须大于0');
                const isLimited = isDeducted && read('isPettyApply') !== 1;
                if (!isLimited || Number(CompareNum(amount, balanceNow())) <= 0) return;
                throw new Error('备用金余额少于报销金额，请分批报销或重新申请备用金后再进行报销');
              },
            },
          ],
        },
      })}
      {row(
        {
          dataKey: 'isDeduction',
          label: '是否备用金抵扣',
          component: SelectField,
          required: true,
          comConfig: {
            placeholder: '请选择是否用备用金',
            options: yesNo,
            onChange(choice: number) {
              if (choice !== 1) change(noDeduction);
              forgetErrors();
            },
          },
        },
        canDeduct,
      )}
      {row(
        {
          dataKey: 'summary',
          label: '备用金',
          component: ReserveSelectField,
          required: true,
          comConfig: {
            placeholder: '请选择备用金',
            reserves,
            onChange({ id, purpose, balance }: PettyCashReserve) {
              change({ summaryId: id, cashPurpose: purpose, cashBalance: balance });
              forgetErrors();
            },
          },
        },
        isDeducted,
      )}
      {hidden('summaryId')}
      {hidden('cashPurpose')}
      {hidden('cashBalance')}
    </>
  );

  const content = row({
    dataKey: 'content',
    label: '报销内容',
    component: TextareaField,
    required: true,
    comConfig: { placeholder: '请输入报销内容' },
  });

  return { attribute, projectId, isDeducted, head, content, row, change, charge, forgetErrors };
}

const Hidden = () => null;
